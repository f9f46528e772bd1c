import { observer } from 'mobx-react-lite';
import { Card } from '../../kit/Card';
import { FoldContext } from '../../kit/list/Fold';
import { EmptyView } from '../../kit/state/EmptyView';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { ShimmerBox } from '../../kit/state/ShimmerBox';
import { PillSwitch } from '../../kit/tabs/PillSwitch';
import { eventLegend, ZqMatchEventIcon } from '../../matches/ZqMatchEventIcons';
import { SectionTitle } from '../parts/SectionTitle';
import { LineupPage } from './LineupPage';
import type { ZqLineupController } from './ZqLineupController';
import { ZqLineupPitchView } from './ZqLineupPitchView';

/** The tab 阵容 of a football match: who plays, who sits on the bench and who is missing. */
export default function ZqLineupView() {
  return <LineupPage missingIn={({ data }) => data}>{lineup => <StartingLineup lineup={lineup} />}</LineupPage>;
}

const StartingLineup = observer(({ lineup }: { lineup: ZqLineupController }) => {
  const { data } = lineup;
  const isComplete = !!data?.homeLineup?.length && !!data.guestLineup?.length;
  return (
    <Card className="mx-8 mt-8">
      <div className="px-12">
        <SectionTitle icon="match_lineup_first.png" title="首发阵容">
          <PillSwitch
            labels={['上场', '本场']}
            index={lineup.lineupIndex}
            onIndex={index => lineup.lineupChoice(index)}
          />
        </SectionTitle>
      </div>
      <div className="flex min-h-300 flex-col px-2">
        {/* A failure stands in the middle of the card, whatever folds away above it. */}
        <FoldContext value={null}>
          <LoadingWidget
            load={lineup.lineups}
            data={!isComplete}
            loadingView={<ShimmerBox className="my-34 aspect-[686/1330]" />}
            emptyView={<EmptyView height={300} />}
          >
            {() => <ZqLineupPitchView lineup={data!} />}
          </LoadingWidget>
        </FoldContext>
      </div>
      <Legend />
    </Card>
  );
});

const rows = [
  ['进球', '点球', '乌龙', '角球', '黄牌'],
  ['红牌', '两黄', '下场', '上场'],
];

const Legend = () => (
  <div className="flex h-80 flex-col justify-evenly text-12 text-sub">
    {rows.map(titles => (
      <p key={titles[0]} className="flex justify-evenly">
        {titles.map(title => (
          <span key={title} className="flex items-center gap-3">
            <ZqMatchEventIcon type={eventLegend.find(([name]) => name === title)![1]} titled />
            {title}
          </span>
        ))}
      </p>
    ))}
  </div>
);
