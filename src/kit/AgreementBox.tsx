import { CheckMark } from './CheckMark';

interface Props {
  /** What the user says by ticking it. The links to the agreements follow. */
  text: string;
  agreed: boolean;
  onTap: () => void;
  size?: number;
}

/** Lets the user agree to something. */
export const AgreementBox = ({ text, agreed, onTap, size = 16 }: Props) => (
  <button
    type="button"
    role="checkbox"
    aria-checked={agreed}
    className="touch-40 flex items-center gap-4"
    onClick={onTap}
  >
    <CheckMark on={agreed} size={size} />
    {text}
  </button>
);
