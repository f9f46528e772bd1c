import { useState } from 'react';
import { pages } from '../src/core/pages';
import { BackButton } from '../src/kit/BackButton';
import { SideMenu } from '../src/kit/SideMenu';
import { useHeroFlight } from '../src/kit/useHeroFlight';
import { IconEntryRow } from '../src/resources/IconEntryRow';
import { ResourceEntity } from '../src/resources/ResourceEntity';
import { KitButton } from './KitButton';
import type { Samples } from './KitPage';

const titles = ['磐石', '蓝鲸国际', '国际足联世界杯欧洲区预选赛', 'Northmark', '', '北斗', '赤松', '银杉'];

function Companies() {
  const [index, setIndex] = useState(0);
  return (
    <div className="flex h-300">
      <SideMenu titles={titles} selectedIndex={index} onTap={setIndex} />
      <p className="p-16">{titles[index]}</p>
    </div>
  );
}

const entries = ['足球', '篮球专家', '今日免费方案', '计划单', '排行'].map(
  (title, i) => new ResourceEntity({ id: i, title, imgUrl: i === 1 ? '' : `/pictures/avatar/${i}.svg` }),
);

function SearchBox({ className }: { className: string }) {
  const box = useHeroFlight('kit');
  return (
    <div ref={box} className={`rounded-full bg-line px-12 text-faint leading-32 ${className}`}>
      搜索
    </div>
  );
}

const Search = () => (
  <div className="flex items-center gap-8 p-16">
    <BackButton color="black" />
    <SearchBox className="flex-1" />
  </div>
);

const Home = () => (
  <div className="p-16 pt-60">
    <SearchBox className="ml-150" />
    <KitButton text="search" onTap={() => pages.show('/search', { load: async () => ({ default: Search }) })} />
  </div>
);

export default {
  SideMenu: Companies,

  IconEntryRow: () => (
    <div className="flex flex-col gap-16">
      {[5, 4, 3].map(count => (
        <IconEntryRow key={count} items={entries.slice(0, count)} />
      ))}
    </div>
  ),

  useHeroFlight: () => (
    <div className="px-16">
      <KitButton text="home" onTap={() => pages.show('/home', { load: async () => ({ default: Home }) })} />
    </div>
  ),
} satisfies Samples;
