const line = 'before:h-[0.5px] before:flex-1 before:bg-brand after:h-[0.5px] after:flex-1 after:bg-brand';

/** Parts what everybody may read from what has to be paid. */
export const PaidTextLine = () => (
  <p className={`mt-20 mb-12 flex items-center gap-11 text-12 text-brand ${line}`}>以下文字为付费内容</p>
);
