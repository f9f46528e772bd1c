import { Fragment } from 'react';
import type { PlanFormItemEntity } from '../../plans/PlanFormIssueEntity';
import { type PlanFormLine, PlanFormViewModel } from '../../plans/PlanFormViewModel';

const columns = 'grid grid-cols-[1fr_4fr_2fr] divide-x-[0.5px] divide-[#e1e1e1] *:min-w-0';
const stageColumn = 'flex w-32 shrink-0 items-center justify-center border-[#e1e1e1] border-r-[0.5px]';

/** The stages of an issue with their matches and picks, the last one first. */
export const StageTable = ({ stages }: { stages: readonly PlanFormItemEntity[] }) => (
  <div className="divide-y-[0.5px] divide-[#e1e1e1] rounded-4 border-[#e1e1e1] border-[0.5px] text-12">
    <div className="flex h-32 bg-ground">
      <span className={stageColumn}>阶段</span>
      <div className={`flex-1 text-center leading-32 ${columns}`}>
        <span>时间</span>
        <span>比赛</span>
        <span>推荐</span>
      </div>
    </div>
    {new PlanFormViewModel(stages).lines.toReversed().map((line, i) => (
      <div key={line.stage} className={`flex ${i % 2 ? 'bg-ground' : ''}`}>
        <span className={stageColumn}>{line.stage}</span>
        <div className="flex-1 divide-y-[0.5px] divide-[#e1e1e1]">
          {line.matches.map((match, i) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a match may come twice
            <Match key={i} match={match} />
          ))}
        </div>
      </div>
    ))}
  </div>
);

const Match = ({ match: { date, lotteryNo, teams, picks } }: { match: PlanFormLine['matches'][number] }) => (
  <div className={`h-44 *:flex *:items-center *:justify-center ${columns}`}>
    <span>{date}</span>
    <span className="flex-col px-4">
      <span className="text-10 text-faint">{lotteryNo}</span>
      <span className="flex w-full items-center gap-2 leading-15">
        {teams.map((name, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a side is its place
          <Fragment key={i}>
            {i > 0 && 'vs'}
            {/* A long name gets more of the room, but none that a short one needs to stay whole. */}
            <span
              className={`line-clamp-2 text-balance ${i ? '' : 'text-right'}`}
              style={{ flex: name.length || 1, minWidth: `${Math.min(name.length, 4)}em` }}
            >
              {name}
            </span>
          </Fragment>
        ))}
      </span>
    </span>
    <span className="px-4">
      <span className="line-clamp-2 text-balance text-center">
        {picks.map(({ text, hit }, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may have options of one name
          <Fragment key={i}>
            {i > 0 && '、'}
            <span className={`inline-block ${hit ? 'text-brand' : ''}`}>{text}</span>
          </Fragment>
        ))}
      </span>
    </span>
  </div>
);
