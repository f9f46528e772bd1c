import { observer } from 'mobx-react-lite';
import { pages } from '../core/pages';
import { TitledBottomSheet } from '../kit/sheet/TitledBottomSheet';
import { useResources } from './useResources';

interface Props {
  label: string;
  /** Names the rules in the server's list of notices. */
  tipKey: string;
  /** The heading of the sheet, in place of the server's. */
  title?: string;
  /** Where the button stands. */
  className?: string;
  /** The look of the text in the sheet. */
  textClass?: string;
}

/** A tab at the right edge that opens the rules. Without any it is not there. */
export const RulesButton = observer(({ label, tipKey, title, className = '', textClass = '' }: Props) => {
  const rules = useResources('app_res_tips', tipKey)[0];
  if (!rules?.content) return null;
  const open = () =>
    void pages.popup('sheet', () => (
      <TitledBottomSheet title={title ?? rules.title ?? ''}>
        <p className={`overflow-y-auto whitespace-pre-line pb-16 text-14 text-sub leading-22 ${textClass}`}>
          {rules.content}
        </p>
      </TitledBottomSheet>
    ));
  return (
    <div className={className}>
      <button
        type="button"
        className="touch-40 block h-25 w-66 rounded-l-full bg-linear-to-r from-[#ffe9a8] to-[#ffb84d] text-12"
        onClick={open}
      >
        {label}
      </button>
    </div>
  );
});
