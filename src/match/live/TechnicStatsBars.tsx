import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { ZqLiveController } from './ZqLiveController';
import type { TechnicDetail } from './ZqTechnicEntity';

/** All statistics in their groups, each a pair of bars that grow from the middle. */
export const TechnicStatsBars = observer(() => (
  <div className="px-12 pt-20">
    {useFound(ZqLiveController)
      .technic.value?.technicDetail?.filter(group => !group.isNoData)
      .map(({ title, technicDetail }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two groups may have one title
        <section key={i} className="not-last:mb-10">
          <h3 className="mb-10 font-medium text-14">{title}</h3>
          {technicDetail!
            .filter(row => row.isHasData)
            .map((row, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: two rows may have one kind
              <StatRow key={i} row={row} />
            ))}
        </section>
      ))}
  </div>
));

function StatRow({ row }: { row: TechnicDetail }) {
  const [home, guest] = [row.homeInt ?? 0, row.guestInt ?? 0];
  const all = home + guest || 1;
  return (
    <div className="mb-14 flex h-36 flex-col justify-between px-5">
      <p className="grid grid-cols-[80px_1fr_80px] items-baseline text-center text-12">
        <Value text={row.homeData} leads={home >= guest} className="text-left" />
        {row.technicCn ?? ''}
        <Value text={row.guestData} leads={guest >= home} className="text-right" />
      </p>
      <div className="grid grid-cols-2">
        <HalfBar part={home / all} color={home >= guest ? '#f53f3f' : '#d7d7d7'} className="rotate-180" />
        <HalfBar part={guest / all} color={guest >= home ? '#2766d6' : '#d7d7d7'} />
      </div>
    </div>
  );
}

const Value = ({ text, leads, className }: { text: string | null; leads: boolean; className: string }) => (
  <span className={`font-din text-16 ${leads ? '' : 'text-faint'} ${className}`}>{text}</span>
);

const HalfBar = ({ part, color, className = '' }: { part: number; color: string; className?: string }) => (
  <div className={`h-6 rounded-r-2 bg-[#f7f7f7] ${className}`}>
    <div className="h-full rounded-r-2" style={{ width: `${part * 100}%`, background: color }} />
  </div>
);
