/*
 * Draws one plan form as a tappable block: the expert with a follow button above, a row of figures
 * below. The expertRecord switch hides the expert's tags and the first two figures together, so
 * that only the issue and its stage remain. Of the tags, which come as one text parted by commas,
 * the first two are shown: a,b,c gives a and b.
 */
import { observer } from 'mobx-react-lite';
import { AvatarNameLabel } from '../../account/AvatarNameLabel';
import { FollowButton } from '../../account/FollowButton';
import { pages } from '../../core/pages';
import { toChn } from '../../core/text';
import { Block } from '../../kit/Block';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import type { PlanFormEntity } from '../PlanFormEntity';

/** An expert's plan form in a list. It leads to the expert's page, where the form is sold. */
export const PlanFormCell = observer(({ form }: { form: PlanFormEntity }) => {
  // Shared by the block and the expert's label, so that both lead to the same place.
  const open = () => void pages.push('/user/page', { args: form.expertId, params: { type: '2', index: 'jihuadan' } });
  return (
    <Block className="mx-8 mt-8 pt-12 pb-8" onTap={open}>
      <div className="flex items-center justify-between gap-8 px-12">
        <AvatarNameLabel
          logo={form.expertLogo}
          userId={form.expertId}
          name={form.expertName}
          chips={(FeatureSwitches.expertRecord && form.tag?.split(',').slice(0, 2)) || []}
          needJump={open}
        />
        <FollowButton expertId={form.expertId} focus={form.expertFocus ? 1 : 0} className="h-28 w-68" />
      </div>
      <dl className="mt-16 flex px-16">
        {FeatureSwitches.expertRecord && (
          <>
            <Figure value={form.maxRed} label="最高连红" />
            <Figure value={form.expertProfit} label="近期回报" />
          </>
        )}
        <Figure
          value={`${form.issue ?? 0}期 阶段${toChn(form.stage)}`}
          label={form.canBuy ? '可购' : '截止'}
          className="text-14"
        />
      </dl>
    </Block>
  );
});

/**
 * The label comes first in the markup, and the reversed column puts it below the value. A
 * className replaces the default as a whole: with text-14 the figure also loses the font and the
 * brand colour.
 */
const Figure = ({ value, label, className = 'font-din text-18 text-brand' }: FigureProps) => (
  <div className="flex h-56 flex-1 flex-col-reverse items-center justify-center gap-4">
    <dt className="text-12 text-faint">{label}</dt>
    <dd className={`font-medium leading-24 ${className}`}>{value}</dd>
  </div>
);

interface FigureProps {
  /**
   * Null draws nothing, while the label stays.
   */
  value: string | null;
  label: string;
  className?: string;
}
