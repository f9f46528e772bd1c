import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useFound } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { useFirstScreen } from '../../kit/list/useFirstScreen';
import { eventLegend, ZqMatchEventIcon } from '../../matches/ZqMatchEventIcons';
import { type EventGroup, groupEvents, type MatchEventRow, marks } from './eventGroups';
import { GoalsOnlyToggle } from './GoalsOnlyToggle';
import { ZqLiveController } from './ZqLiveController';

/** The match from its start to its end: what the home side did on the left, what the guests did on the right. */
export const MatchEventsTimeline = observer(() => {
  const events = useFound(ZqLiveController).events.value ?? [];
  const [goalsOnly, setGoalsOnly] = useState(false);
  const groups = groupEvents(events, goalsOnly);
  const { shown, minHeight } = useFirstScreen(groups, 40);
  return (
    <div className="px-12 pt-24 text-12" style={{ minHeight }}>
      <div className="flex h-32 items-start">
        <p className="ml-[calc(50%-10px)] flex flex-1 items-center gap-3 whitespace-nowrap text-faint">
          <AssetImage name="match_icon_start.png" width={20} height={20} />
          开始
        </p>
        <GoalsOnlyToggle on={goalsOnly} onChange={() => setGoalsOnly(!goalsOnly)} />
      </div>
      {shown.map((group, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: events only follow each other
        <TimelineRow key={i} group={group} />
      ))}
      {shown === groups && <Legend />}
    </div>
  );
});

const line =
  "relative before:absolute before:inset-y-0 before:left-1/2 before:w-1 before:-translate-x-1/2 before:bg-line before:content-[''] last-of-type:before:bottom-1/2";

function TimelineRow({ group: { mark, time, rows } }: { group: EventGroup }) {
  if (mark === marks.half) {
    return (
      <section className={`${line} flex justify-center py-8`}>
        <p className="relative rounded-4 border border-hollow bg-white px-8 text-sub leading-30">{time}</p>
      </section>
    );
  }
  if (mark === marks.end) {
    return (
      <section className={`${line} flex flex-col items-center gap-6 py-8`}>
        <p className="relative ml-30 flex items-center gap-6 text-faint">
          <AssetImage name="match_icon_end.png" width={20} height={20} />
          结束
        </p>
        <p className="relative rounded-4 border border-line bg-white px-8 text-sub leading-30">
          {time.replaceAll('结束 ', '')}
        </p>
      </section>
    );
  }
  return (
    <section className={`${line} grid grid-cols-[1fr_40px_1fr] items-center py-4`}>
      <SideCard rows={rows.filter(({ isHome }) => isHome)} isHome />
      {/* A minute of added time would run into the dots. */}
      <p
        className={`relative whitespace-nowrap bg-white text-center font-medium text-faint leading-32 ${time.length > 3 ? 'text-10 tracking-tight' : ''}`}
      >
        {time}
        {/* Most fonts leave room before it. */}
        <span className="-ml-[0.12em]">´</span>
      </p>
      <SideCard rows={rows.filter(({ isHome }) => !isHome)} />
    </section>
  );
}

function SideCard({ rows, isHome = false }: { rows: readonly MatchEventRow[]; isHome?: boolean }) {
  if (!rows.length) return <span />;
  return (
    <div
      className={`relative z-1 min-w-0 rounded-4 border border-line bg-white px-8 py-6 shadow-card ${isHome ? 'justify-self-end' : 'justify-self-start'}`}
    >
      <ul aria-label={isHome ? '主队' : '客队'} className="flex flex-col gap-4">
        {rows.map(({ kind, text }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the events of a minute only follow each other
          <li key={i} className={`flex items-center gap-3 ${isHome ? 'flex-row-reverse text-right' : ''}`}>
            <ZqMatchEventIcon type={kind} />
            {text && <span className="min-w-0 wrap-anywhere">{text}</span>}
          </li>
        ))}
      </ul>
      <i
        className={`absolute top-1/2 size-6 -translate-y-1/2 rounded-full ${isHome ? '-right-3 bg-[#f53f3f]' : '-left-3 bg-[#2766d6]'}`}
      />
    </div>
  );
}

const Legend = () => (
  <ul className="grid h-80 grid-cols-5 content-evenly justify-items-center">
    {eventLegend.map(([title, kind]) => (
      <li key={title} className="flex items-center gap-3">
        <ZqMatchEventIcon type={kind} titled />
        {title}
      </li>
    ))}
  </ul>
);
