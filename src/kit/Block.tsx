import { type ReactNode, useId } from 'react';
import { imagePath } from './imagePath';

interface Props {
  children: ReactNode;
  /** The file name of a picture that fills the card behind its content. */
  backImg?: string | null;
  /** Answers taps everywhere but on the controls inside. */
  onTap?: () => void;
  /** Changes the look of the white card, and gives it room inside and around. */
  className?: string;
}

/** A card that may be tapped as a whole. */
export function Block({ children, backImg, onTap, className = '' }: Props) {
  const id = useId();
  return (
    <div
      id={id}
      className={`card relative bg-center bg-cover ${className}`}
      style={backImg ? { backgroundImage: `url("${imagePath(backImg)}")` } : undefined}
    >
      {onTap && <button type="button" aria-labelledby={id} className="touch-all" onClick={onTap} />}
      {children}
    </div>
  );
}
