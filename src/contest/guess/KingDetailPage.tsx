import { observer } from 'mobx-react-lite';
import { useController, usePage } from '../../core/PageStackView';
import { ToastUtils } from '../../core/ToastUtils';
import { useVisits } from '../../kit/list/useVisits';
import { PageFrame } from '../../kit/PageFrame';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { KingMatchEntity } from '../KingMatchEntity';
import { askGuess } from './askGuess';
import { GuessForm } from './GuessForm';
import { KingDetailController } from './KingDetailController';

/** Holds the place of a match that is on its way. */
const blank = new KingMatchEntity();

/** A match of the contest: users guess it here, and see later what has come true. */
export default observer(function KingDetailPage({ args: id }: { args: number }) {
  const page = usePage();
  const detail = useController(() => new KingDetailController(id, page));
  const { match } = detail;
  useVisits(match);

  const confirm = async () => {
    const { guess } = detail;
    if (!guess.results.length && !guess.totals.length) ToastUtils.showDismiss('您尚未进行选择');
    else if (await askGuess(guess, page.signal)) await detail.send(guess);
  };
  return (
    <PageFrame
      title={detail.isGuessed ? '我的预测' : '选择预测结果'}
      className="bg-white"
      footer={
        detail.isOpen && (
          <div className="flex justify-between gap-12 px-16 py-10 *:h-44 *:flex-1 *:rounded-8 *:text-16">
            <RoundedButton className="bg-[#f2f2f2] text-sub" onTap={detail.clear}>
              清空
            </RoundedButton>
            <RoundedButton className="bg-brand text-white" onTap={() => void confirm()}>
              确定
            </RoundedButton>
          </div>
        )
      }
    >
      <Scroller className="flex flex-col px-16">
        <LoadingWidget load={match} loadingView={<GuessForm match={blank} detail={detail} />}>
          {match => <GuessForm match={match} detail={detail} />}
        </LoadingWidget>
      </Scroller>
    </PageFrame>
  );
});
