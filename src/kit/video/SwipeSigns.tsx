import { observer } from 'mobx-react-lite';
import { levels as phone } from '../../platform/levels';
import type { SwipeLevels } from './SwipeLevels';

/** Darkens a video as the finger has asked, unless the phone does, and tells its volume while that changes. */
export const SwipeSigns = observer(({ levels: { brightness, volume } }: { levels: SwipeLevels }) => (
  <>
    {phone.brightness === null && (
      <div className="pointer-events-none absolute inset-0 bg-black" style={{ opacity: (1 - brightness) * 0.85 }} />
    )}
    {volume !== null && (
      <p className="-translate-x-1/2 absolute top-48 left-1/2 rounded-full bg-black/60 px-12 text-12 leading-24">
        音量 {Math.round(volume * 100)}%
      </p>
    )}
  </>
));
