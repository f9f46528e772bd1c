import { ToastUtils } from '../src/core/ToastUtils';
import { AssetImage } from '../src/kit/AssetImage';
import { Badge } from '../src/kit/Badge';
import { Block } from '../src/kit/Block';
import { DashedDivider } from '../src/kit/DashedDivider';
import { KeywordText, SearchKeyword } from '../src/kit/KeywordText';
import { Pairing } from '../src/kit/Pairing';
import { TagChip } from '../src/kit/TagChip';
import type { Samples } from './KitPage';

const long = '二〇二六赛季全国青少年足球超级联赛总决赛现场解说嘉宾兼数据分析顾问，每周更新';

export default {
  Block: () => (
    <div className="bg-ground py-8">
      <Block className="mx-8 mb-8 p-16" onTap={() => ToastUtils.show('card')}>
        可以点击的卡片
        <button type="button" className="h-40 px-16 text-brand" onClick={() => ToastUtils.show('button')}>
          按钮
        </button>
        <span className="relative ml-16">浮层</span>
      </Block>
      <Block className="mx-8 mb-8 bg-linear-to-b from-[#f53f3f] to-[#ffdcdc] p-16 text-white">渐变</Block>
      <Block backImg="inviter_header.png" className="mx-8 mb-8 h-80 p-16">
        图片
      </Block>
      <Block className="mx-8 flex h-40 items-center rounded-4 bg-ground px-12 shadow-none">没有阴影</Block>
    </div>
  ),

  TagChip: () => (
    <div className="flex flex-wrap items-center gap-8 px-16">
      {[1, 2, 3, 4, 5, 6, 7].map(kind => (
        <TagChip key={kind} text={`样式${kind}`} kind={kind} />
      ))}
      <TagChip text="" kind={4} />
      <TagChip text={long + long} kind={5} />
    </div>
  ),

  Badge: () => (
    <div className="flex gap-24 px-16">
      {['3', '99+', '', '新'].map(text => (
        <Badge key={text} text={text}>
          <AssetImage name="match_config.png" width={24} />
        </Badge>
      ))}
    </div>
  ),

  KeywordText: () => (
    <SearchKeyword value="曼联A">
      <p className="px-16">
        <KeywordText text="曼彻斯特联队 vs 阿森纳 a组" />
      </p>
    </SearchKeyword>
  ),

  Pairing: () => (
    <div className="flex flex-col gap-8 px-16">
      <Pairing names={['鹤屿', '秋屿']} middle=" 2:1 " />
      <Pairing names={['鹤屿', long]} middle=" vs " />
      <Pairing names={[long, long]} middle=" vs " />
    </div>
  ),

  DashedDivider: () => (
    <div className="flex flex-col gap-12 px-16">
      <DashedDivider />
      <DashedDivider className="h-2 w-100 text-brand" />
    </div>
  ),
} satisfies Samples;
