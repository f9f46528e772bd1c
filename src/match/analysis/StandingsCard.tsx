import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { ChoiceButton } from '../../kit/ChoiceButton';
import { RoundedButton } from '../../kit/RoundedButton';
import { PillSwitch } from '../../kit/tabs/PillSwitch';
import { onEvent } from '../../platform/analytics';
import { openLeague } from '../../sport/openMatch';
import type { Side } from '../detail/DetailSport';
import { SectionTitle } from '../parts/SectionTitle';
import type { Standings } from './Standings';
import { StandingTable } from './StandingTable';

const eventId = 'bsxq_sj_lsjf';
const icon = 'match_data_point.png';

/** Where the teams of a match stand in their cups or leagues. */
export const StandingsCard = observer(({ standings }: { standings: Standings }) => {
  const sides = (['home', 'guest'] as const).filter(side => standings.tableOf(side));
  const isAlone = !standings.hasBothTypes && sides.length === 1;
  return (
    <Card className="mx-8 mt-8 px-12 pb-16">
      {standings.hasBothTypes && (
        <SectionTitle icon={icon} title="积分排名">
          <PillSwitch
            labels={['杯赛', '联赛']}
            index={standings.pointType}
            onIndex={type => standings.changePointType(type)}
          />
        </SectionTitle>
      )}
      {sides.map(side => (
        <SideStanding key={side} standings={standings} side={side} isAlone={isAlone} />
      ))}
    </Card>
  );
});

interface SideProps {
  standings: Standings;
  side: Side;
  /** Whether it is the only table there is. */
  isAlone: boolean;
}

const SideStanding = observer(({ standings, side, isAlone }: SideProps) => {
  const { first, rows } = standings.tableOf(side)!;
  const title = `${first.leagueName ?? ''}${first.groupCn ?? ''}积分`;
  const choice = standings.isLeague && (
    <ChoiceButton
      title="选择主客场"
      items={['全部', '主场', '客场']}
      index={standings[`${side}LeagueType`]}
      onIndex={type => {
        onEvent(eventId, { [eventId]: String(type + 1) });
        standings.changeLeagueType(type, side);
      }}
    />
  );
  function openTable() {
    onEvent(eventId, { [eventId]: 4 });
    openLeague(1, first.leagueId);
  }
  return (
    <section className="not-last:mb-8">
      {isAlone ? (
        <SectionTitle icon={icon} title={title}>
          {choice}
        </SectionTitle>
      ) : (
        <div className="flex items-center gap-8 py-10">
          <h3 className="min-w-0 flex-1 truncate font-medium">{title}</h3>
          {choice}
        </div>
      )}
      <StandingTable rows={rows} />
      <RoundedButton
        className="mt-8 h-32 w-full gap-6 border-[#dddddd] border-[0.5px] bg-[#f7f7f7] text-12 text-sub"
        onTap={openTable}
      >
        查看完整排名
        <AssetImage name="arrow_right.png" width={6} height={10} />
      </RoundedButton>
    </section>
  );
});
