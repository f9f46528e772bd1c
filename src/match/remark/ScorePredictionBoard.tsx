import { AssetImage } from '../../kit/AssetImage';
import { imagePath } from '../../kit/imagePath';
import { SideLabel } from '../parts/SideLabel';
import type { MatchIntelligenceEntity } from './MatchIntelligenceEntity';

/** The result that the report predicts, if it does. */
export function ScorePredictionBoard({ report: { homeScore, guestScore } }: { report: MatchIntelligenceEntity }) {
  if (!homeScore && !guestScore) return null;
  return (
    <section
      aria-label="比分预测"
      className="mt-12 flex h-72 flex-col items-center justify-between bg-size-[100%_100%] px-16 pt-4 pb-8 text-white"
      style={{ backgroundImage: `url("${imagePath('predict_bg.png')}")` }}
    >
      <AssetImage name="predict_score.png" height={20} />
      <div className="flex w-full items-center gap-8">
        <SideLabel side="home" className="flex-1" nameClass="flex-1 truncate text-center text-12" />
        <span className="relative grid h-34 w-100 shrink-0 place-items-center font-din text-20">
          <AssetImage name="predict_board.png" width={100} height={34} className="absolute inset-0" />
          <b className="relative">
            {homeScore}:{guestScore}
          </b>
        </span>
        <SideLabel side="guest" className="flex-1 flex-row-reverse" nameClass="flex-1 truncate text-center text-12" />
      </div>
    </section>
  );
}
