interface Props {
  /** Says what it switches. */
  label: string;
  on: boolean;
  onChange: () => void;
}

/** Shows the state that it is given; whoever gives it changes it. */
export const Switch = ({ label, on, onChange }: Props) => (
  <button
    type="button"
    role="switch"
    aria-label={label}
    aria-checked={on}
    className="touch-40 h-26 w-46 shrink-0 rounded-full bg-hollow p-2 transition-colors duration-200 aria-checked:bg-brand"
    onClick={onChange}
  >
    <span className="block size-22 rounded-full bg-white shadow-[0_1px_3px_#0003] transition-transform duration-200 in-aria-checked:translate-x-20" />
  </button>
);
