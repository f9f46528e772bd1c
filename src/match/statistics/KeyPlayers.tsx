import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { Card } from '../../kit/Card';
import { NetworkImage } from '../../kit/NetworkImage';
import { ShareBar } from '../parts/CompareBar';
import { SectionTitle } from '../parts/SectionTitle';
import { sideColors } from '../parts/sideColors';
import type { LqKeyPlayerEntity } from './LqKeyDataEntity';
import { LqLineupController } from './LqLineupController';

/** The best scorer, rebounder and passer of each side. */
export const KeyPlayers = observer(() => {
  const { value } = useFound(LqLineupController).leaders;
  const rows = value?.rows.filter(({ awayValue, home }) => awayValue !== 0 && home?.playerId !== 0);
  if (!rows?.length) return null;
  return (
    <Card className="mx-8 mt-8 px-12 pb-16">
      <SectionTitle icon="match_stat_best.png" title="各项最佳" />
      <div className="flex flex-col gap-16">
        {rows.map(({ label, away, home, awayValue, homeValue }) => (
          <div key={label} className="flex items-center">
            <Leader player={away} />
            <div className="flex-2">
              <p className="mb-9 grid grid-cols-3 text-center font-din text-16 leading-20">
                <span className={awayValue < homeValue ? 'text-sub' : ''}>{awayValue}</span>
                <span className="font-sans text-12 text-sub">{label}</span>
                <span className={homeValue < awayValue ? 'text-sub' : ''}>{homeValue}</span>
              </p>
              <ShareBar share={awayValue / (awayValue + homeValue)} color={sideColors.home.deep} />
            </div>
            <Leader player={home} />
          </div>
        ))}
      </div>
    </Card>
  );
});

const Leader = ({ player }: { player: LqKeyPlayerEntity | null }) => (
  <div className="flex min-w-0 flex-1 flex-col items-center gap-4">
    <NetworkImage src={player?.logo} fallback="lq_placeholder.png" className="h-40 w-30 object-contain" />
    <p className="max-w-full truncate px-4 text-12">{player?.playerName}</p>
  </div>
);
