import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { OptionSheet } from '../../kit/sheet/OptionSheet';
import type { MatchVideoEntity } from './MatchVideoEntity';

const marker = <AssetImage name="in_live_48.gif" width={16} height={16} alt="直播中" />;

export const LiveSourceSheet = {
  /** Lets the user choose a source, and answers its index; nothing when they don't. */
  show(sources: readonly MatchVideoEntity[], isFullScreen = false) {
    if (isFullScreen) return showPanel(sources);
    return OptionSheet.show(
      sources.map(({ name }) => name ?? ''),
      { title: '请选择直播来源', trailing: sources.map(({ expertId }) => expertId !== null && marker) },
    );
  },
};

/** At the side of a video that fills the turned screen. */
const showPanel = (sources: readonly MatchVideoEntity[]) =>
  pages.popup<number>(
    'dialog',
    popup => (
      <div className="screen-turned flex justify-end" onClick={() => popup.close()}>
        <ul className="flex h-full w-240 flex-col gap-32 overflow-y-auto bg-black/80">
          {sources.map(({ name, expertId }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two sources may have one name
            <li key={index} className="shrink-0 first:mt-auto last:mb-auto">
              <button
                type="button"
                className="flex h-52 w-full items-center justify-center gap-2 px-16 text-17 text-white"
                onClick={() => popup.close(index)}
              >
                <span className="truncate">{name}</span>
                {expertId !== null && marker}
              </button>
            </li>
          ))}
        </ul>
      </div>
    ),
    // Nothing darkens the picture.
    { motion: 'duration-0 bg-transparent!' },
  );
