import { AssetImage } from '../AssetImage';

interface Props {
  name: string;
  icon: string;
  onTap: () => void;
}

/** One of the white icons over a video. */
export const VideoControl = ({ name, icon, onTap }: Props) => (
  <button type="button" aria-label={name} className="touch-40 shrink-0" onClick={onTap}>
    <AssetImage name={icon} width={24} height={24} tint="white" />
  </button>
);
