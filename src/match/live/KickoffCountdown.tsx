import { observer } from 'mobx-react-lite';
import { EmptyView } from '../../kit/state/EmptyView';
import { useSecondsLeft } from '../../kit/useSecondsLeft';
import { useMatch } from '../detail/MatchDetailController';
import type { MatchInfoEntity } from '../detail/MatchInfoEntity';
import { countdown } from './countdown';

/** Stands where there is nothing to tell yet: before the kick-off it counts the seconds. */
export const KickoffCountdown = observer(() => {
  const head = useMatch<MatchInfoEntity>().head.value;
  const kickOff = head?.state === 'notStart' && head.kickOff?.getTime();
  return kickOff ? <Countdown end={kickOff} /> : <Nothing text="暂无数据" />;
});

const Countdown = ({ end }: { end: number }) => <Nothing text={`距比赛开始还有 ${countdown(useSecondsLeft(end))}`} />;

const Nothing = ({ text }: { text: string }) => <EmptyView text={text} imageWidth={120} height={250} />;
