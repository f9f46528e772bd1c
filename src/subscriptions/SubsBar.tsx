import { observer } from 'mobx-react-lite';
import { Controller } from '../core/Container';
import { Loaded } from '../core/Loaded';
import { useShared } from '../core/PageStackView';
import { pages } from '../core/pages';
import { Block } from '../kit/Block';
import { useLoad } from '../kit/list/useLoad';
import { RoundedButton } from '../kit/RoundedButton';
import { SubsApi } from './SubsApi';

interface Props {
  expertId: string;
  /** Room around it. */
  className?: string;
}

/** Room at the end of a list that it floats over. */
export const underSubsBar = 'pb-[calc(132px+env(safe-area-inset-bottom))]';

/** What the expert of a page offers, for all the tabs that it floats over. */
class SubsOffer extends Controller {
  readonly offer = new Loaded(how => SubsApi.getSubsDetail(this.expertId, how));

  constructor(private readonly expertId: string) {
    super();
  }
}

/** Invites to subscribe to an expert; nothing as long as there is no offer. */
export const SubsBar = observer(({ expertId, className = '' }: Props) => {
  const { offer } = useShared(SubsOffer, () => new SubsOffer(expertId));
  useLoad(offer);
  if (!offer.value) return null;

  const [option] = offer.value.ideaExpertSubs ?? [];
  return (
    <Block
      backImg="subs_bar_back.png"
      // The picture has a heading above this row.
      className={`flex aspect-359/92 items-end px-12 pb-[2.5%] text-[#6a3313] ${className}`}
    >
      <Figure label="方案数" value="所有方案" />
      <Figure label="有效期" value={option?.timeDay} />
      <Figure label="价格" value={option?.needPrices} />
      <RoundedButton
        className="mb-2 h-32 w-80 shrink-0 bg-[#6a3313] font-medium text-14 text-[#ffedc8]"
        onTap={() => void pages.push('/pick/subs/pay', { args: expertId })}
      >
        订阅TA
      </RoundedButton>
    </Block>
  );
});

const Figure = ({ label, value }: { label: string; value: string | null | undefined }) => (
  <p className="min-w-0 flex-1 leading-18">
    <b className="block h-18 truncate font-medium text-14">{value}</b>
    <span className="text-11 opacity-70">{label}</span>
  </p>
);
