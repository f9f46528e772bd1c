import type { ReactNode } from 'react';

interface Props {
  label: string;
  /** Stands in the place of the field. */
  children?: ReactNode;
  hint?: string;
  text?: string;
  onText?: (text: string) => void;
  /** For a code that comes by SMS. */
  isDigits?: boolean;
}

/** A row with a label, and a field or what else belongs to it. */
export function FieldRow({ label, children, hint, text, onText, isDigits = false }: Props) {
  const Row = onText ? 'label' : 'div';
  return (
    <Row className="flex h-52 items-center px-12 text-15">
      <span className="w-74 shrink-0">{label}</span>
      {onText ? (
        <input
          className="h-full min-w-0 flex-1 bg-transparent outline-none placeholder:text-14 placeholder:text-faint"
          inputMode={isDigits ? 'numeric' : 'text'}
          autoComplete={isDigits ? 'one-time-code' : 'off'}
          placeholder={hint}
          value={text}
          onChange={event => onText(event.target.value)}
        />
      ) : (
        children
      )}
    </Row>
  );
}
