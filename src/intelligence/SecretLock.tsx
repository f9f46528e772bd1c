import { AssetImage } from '../kit/AssetImage';

/** Stands in the place of reports that have to be paid: of so many, or of all. */
export const SecretLock = ({ count, onTap }: { count: number | undefined; onTap: () => void }) => (
  <button
    type="button"
    className="flex h-76 w-full items-center justify-center gap-4 rounded-8 border-[0.5px] border-brand bg-brand/10 font-medium text-brand"
    onClick={onTap}
  >
    <AssetImage name="ai_lock.png" width={16} />
    开通查看{count === undefined ? '所有' : `${count}篇`}情报
    <AssetImage name="arrow_right_36.png" width={12} tint="#e0402d" />
  </button>
);
