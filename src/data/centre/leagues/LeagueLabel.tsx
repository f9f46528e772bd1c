import { NetworkImage } from '../../../kit/NetworkImage';

interface Props {
  logo: string | null;
  name: string | null;
}

/** A league in a grid: its logo above its name. */
export const LeagueLabel = ({ logo, name }: Props) => (
  <>
    <NetworkImage src={logo} fallback="record_channel_icon.png" className="mx-auto size-36" />
    <span className="mt-2 block truncate text-12">{name}</span>
  </>
);
