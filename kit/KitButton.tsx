import { RoundedButton } from '../src/kit/RoundedButton';

/** Opens a sample that doesn't fit into the page. */
export const KitButton = ({ text, onTap }: { text: string; onTap: () => unknown }) => (
  <RoundedButton className="h-40 border-[0.5px] border-brand px-16 text-14" onTap={onTap}>
    {text}
  </RoundedButton>
);
