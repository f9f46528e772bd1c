import { AssetImage } from './AssetImage';

/** Shows whether something has been chosen. */
export const CheckMark = ({ on, size }: { on: boolean; size: number }) => (
  <AssetImage name={on ? 'check.png' : 'uncheck.png'} width={size} />
);
