import { ZqMatchEventIcon } from '../../matches/ZqMatchEventIcons';

/** Leaves only the goals. */
export const GoalsOnlyToggle = ({ on, onChange }: { on: boolean; onChange: () => void }) => (
  <button
    type="button"
    role="switch"
    aria-checked={on}
    className="touch-40 group flex shrink-0 items-center gap-3 whitespace-nowrap text-14 text-faint"
    onClick={onChange}
  >
    只看进球
    <span className="h-24 w-40 rounded-full bg-[#f7f7f7] p-2 transition-colors duration-100 in-aria-checked:bg-brand">
      <span className="block size-20 rounded-full bg-white opacity-50 transition duration-100 in-aria-checked:translate-x-16 in-aria-checked:opacity-100">
        <ZqMatchEventIcon type={1} size={20} titled />
      </span>
    </span>
  </button>
);
