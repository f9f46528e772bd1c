import { Card } from '../../kit/Card';
import type { Side } from '../detail/DetailSport';
import { useMatch } from '../detail/MatchDetailController';
import { SideLabel } from '../parts/SideLabel';
import { sideColors } from '../parts/sideColors';
import { linesOf, type MatchIntelligenceEntity } from './MatchIntelligenceEntity';
import { PointList } from './PointList';
import { RemarkSection } from './RemarkSection';
import type { Injury, RemarkSport } from './RemarkSport';

/** Who can't play for either team, and what that means; nothing when the report names nobody. */
export function MissingPlayers({ report, sport }: { report: MatchIntelligenceEntity; sport: RemarkSport }) {
  const { sides } = useMatch().sport;
  if (!report.homeInjury && !report.guestInjury) return null;
  return (
    <RemarkSection icon="suspend" title={sport.injuryTitle}>
      <Card className="px-12 py-16">
        <div className="mb-10 grid grid-cols-2 gap-x-10">
          {sides.map((side, i) => (
            <SideLabel key={side} side={side} logoClass="size-32" className={i ? 'flex-row-reverse text-right' : ''} />
          ))}
          {sides.map(side => (
            <InjuredPlayers
              key={side}
              side={side}
              sport={sport}
              injuries={injuriesOf(report[`${side}Injury`], sport)}
            />
          ))}
        </div>
        <PointList lines={linesOf(report.injuryAnalysis)} title="伤停解读" />
      </Card>
    </RemarkSection>
  );
}

/** The players that a text names, each in a line of words. */
export const injuriesOf = (text: string | null, { cleanInjuries, readInjury }: RemarkSport) =>
  linesOf(text && cleanInjuries(text)).flatMap(line => readInjury(line.split(/ +/)) ?? []);

interface SideProps {
  side: Side;
  sport: RemarkSport;
  injuries: readonly Injury[];
}

const InjuredPlayers = ({ side, sport, injuries }: SideProps) => (
  <div className="min-w-0">
    {!injuries.length && <p className="py-18 text-center text-11 text-faint">暂无数据</p>}
    {injuries.map((injury, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a player is a line
      <InjuredPlayer key={i} injury={injury} color={sideColors[side].deep} tagColor={sport.tagColor} />
    ))}
  </div>
);

interface PlayerProps {
  injury: Injury;
  color: string;
  tagColor: string | undefined;
}

const InjuredPlayer = ({ injury: { name, state, tags, note }, color, tagColor = color }: PlayerProps) => (
  <div className="pt-8 text-10 leading-14">
    <p className="flex items-center gap-4">
      <span className="min-w-0 flex-1 truncate text-14 leading-20">{name}</span>
      <span className="shrink-0 rounded-2 px-2 text-white" style={{ background: color }}>
        {state}
      </span>
    </p>
    <p className="mt-4 flex flex-wrap items-center gap-4">
      {tags.map(tag => (
        <span key={tag} className="rounded-2 border-[0.5px] px-2" style={{ color: tagColor, borderColor: tagColor }}>
          {tag}
        </span>
      ))}
      <span className="text-11 text-faint">{note}</span>
    </p>
  </div>
);
