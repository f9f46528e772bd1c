import { AssetImage } from '../../kit/AssetImage';

interface Props {
  label: string;
  odds: string | undefined;
  isPicked: boolean;
  /** Whether the guess has been sent. */
  isSent: boolean;
  /** Whether it has come true. */
  isOutcome: boolean;
  /** Without it, there is nothing to choose any more. */
  onTap: (() => void) | undefined;
}

/** An option of a play, and what it pays. */
export const GuessOption = ({ label, odds, isPicked, isSent, isOutcome, onTap }: Props) => {
  const look = isPicked
    ? `text-white ${isSent ? 'bg-[#bc4f4f] border-[#bc4f4f]' : 'bg-brand border-brand'}`
    : 'bg-[#f7f9fc] border-[#ddd] text-sub';
  return (
    <button
      type="button"
      aria-pressed={isPicked}
      disabled={!onTap}
      className={`relative flex h-41 min-w-0 flex-col items-center justify-center rounded-8 border-[0.5px] leading-[1.2] ${look}`}
      onClick={onTap}
    >
      <span className="text-14">{label}</span>
      {odds && <span className="text-11">{odds}</span>}
      {isOutcome && (
        <AssetImage
          name={`king_result_${isPicked ? 'aim' : 'miss'}.png`}
          alt={isPicked ? '猜中' : '未猜中'}
          width={12}
          className="absolute right-6"
        />
      )}
    </button>
  );
};
