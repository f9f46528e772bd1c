import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { EmptyView } from '../../kit/state/EmptyView';
import { useMatch } from '../detail/MatchDetailController';
import type { MatchInfoEntity } from '../detail/MatchInfoEntity';
import { countdown } from './countdown';

/** Stands where there is nothing to tell yet: before the kick-off it counts the seconds. */
export const KickoffCountdown = observer(() => {
  const head = useMatch<MatchInfoEntity>().head.value;
  const kickOff = head?.state === 'notStart' && head.kickOff?.getTime();
  return kickOff ? <Countdown end={kickOff} /> : <Nothing text="暂无数据" />;
});

function Countdown({ end }: { end: number }) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const tick = () => setNow(Date.now());
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);
  return <Nothing text={`距比赛开始还有 ${countdown(end - now)}`} />;
}

const Nothing = ({ text }: { text: string }) => <EmptyView text={text} imageWidth={120} height={250} />;
