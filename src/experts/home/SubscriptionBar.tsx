/*
 * A tappable strip that takes the expert from the home controller, shows their words about the
 * subscription and leads to the page for paying with their id.
 */
import { observer } from 'mobx-react-lite';
import { pages } from '../../core/pages';
import { Block } from '../../kit/Block';
import { useHome } from './UserHomeController';

/** Offers a subscription to what the expert writes. */
export const SubscriptionBar = observer(() => {
  // Missing until the person is loaded. Only an isIdeaExpert of exactly 0 offers a first
  // subscription.
  const { data } = useHome();
  return (
    <Block
      backImg="subscribe_bar_bg.png"
      className="mx-8 mt-8 flex h-44 shrink-0 items-center justify-between gap-8 px-12 text-[#6a3313]"
      onTap={() => void pages.push('/pick/subs/pay', { args: data?.expertId })}
    >
      <span className="truncate">{data?.ideaContent}</span>
      <span className="shrink-0 rounded-4 bg-[#6a3313] px-8 text-13 text-[#fff0cd] leading-24">
        {data?.isIdeaExpert === 0 ? '去订阅' : '去续期'}
      </span>
    </Block>
  );
});
