import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import { ConfirmDialog } from '../../kit/dialog/ConfirmDialog';
import { KingCounts } from '../KingCounts';
import type { KingMatchEntity } from '../KingMatchEntity';
import { KingTeams } from '../KingTeams';
import { resultLabels, totalLabels } from '../PlayTypeUtils';
import { GuessOption } from './GuessOption';
import type { KingDetailController, PlayName } from './KingDetailController';
import { writeLine } from './writeLine';

interface Props {
  match: KingMatchEntity;
  detail: KingDetailController;
}

/** A match and its two plays, with what is guessed and what has come true. */
export const GuessForm = ({ match, detail }: Props) => (
  <>
    <section className="mt-12 rounded-10 border border-brand bg-[#f5f7fa] p-10">
      <p className="min-h-17 truncate text-12 text-sub">
        {match.leagueName} {match.matchTime}
      </p>
      <hr className="my-10 border-brand/20" />
      <KingTeams match={match} />
    </section>
    <PlayTitle
      title="本场胜平负结果"
      name="胜平负结果说明"
      rules={
        '1、若球线为0时，则最终结果以比赛胜平负结果判定胜平负\n2、若球线不为0时，则最终结果以主队进球数减去球线后的结果判定胜平负\n3、均已90分钟（含伤停补时）进球数为准'
      }
    />
    <div className="flex gap-8 *:flex-1">
      <span className="grid h-41 max-w-40 place-items-center rounded-8 border-[#ddd] border-[0.5px] bg-[#f7f9fc] text-14 text-sub">
        {writeLine(match.spfLine)}
      </span>
      <Options play="results" labels={resultLabels} odds={match.spfOdds} detail={detail} />
    </div>
    <PlayTitle
      title="本场双方进球数之和"
      name="总进球结果说明"
      rules={
        '1、即比赛结束后，主客队进球数之和\n2、若和大于7，则正确选项为7球及以上\n3、均已90分钟（含伤停补时）进球数为准'
      }
    />
    <div className="grid grid-cols-2 gap-x-7 gap-y-10">
      <Options play="totals" labels={totalLabels} odds={match.jqsOdds} detail={detail} />
    </div>
    <div className="flex justify-center py-20 text-sub">
      <KingCounts counts={match} missing="" />
    </div>
  </>
);

const PlayTitle = ({ title, name, rules }: { title: string; name: string; rules: string }) => (
  <div className="mt-20 mb-12 flex flex-wrap items-center gap-x-4">
    <h2 className="font-medium text-16">{title}</h2>
    <button
      type="button"
      aria-label={name}
      className="touch-40"
      onClick={() => void ConfirmDialog.single(name, { content: rules })}
    >
      <AssetImage name="question_mark_border.png" width={14} />
    </button>
    <span className="text-12 text-sub">(猜中获得赔率*10积分)</span>
  </div>
);

interface OptionsProps {
  play: PlayName;
  labels: readonly string[];
  odds: readonly string[] | null;
  detail: KingDetailController;
}

const Options = observer(({ play, labels, odds, detail }: OptionsProps) =>
  labels.map((label, i) => (
    <GuessOption
      key={label}
      label={label}
      odds={odds?.[i]}
      isPicked={detail.guess[play].includes(label)}
      isSent={detail.isGuessed}
      isOutcome={detail.outcomes.includes(label)}
      onTap={detail.isOpen ? () => detail.pick(play, label) : undefined}
    />
  )),
);
