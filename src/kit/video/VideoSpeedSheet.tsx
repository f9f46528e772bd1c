import { pages } from '../../core/pages';
import { RoundedButton } from '../RoundedButton';
import { DraggableSheet } from '../sheet/DraggableSheet';
import { speeds, writeSpeed } from './speeds';

const title = '请选择倍速';

export const VideoSpeedSheet = {
  /** Lets the user choose how fast a video plays; nothing when they cancel. */
  show: (speed: number) =>
    pages.popup<number>('sheet', popup => (
      <DraggableSheet title={title}>
        <h2 className="py-30 text-center text-16">{title}</h2>
        <div className="grid grid-cols-[repeat(4,76px)] justify-evenly gap-y-12">
          {speeds.map(other => (
            <button
              key={other}
              type="button"
              aria-pressed={other === speed}
              className="h-76 rounded-4 border border-transparent bg-[#f5f7fa] font-medium text-16 aria-pressed:border-brand aria-pressed:bg-[#ffecee] aria-pressed:text-brand"
              onClick={() => popup.close(other)}
            >
              {writeSpeed(other)}
            </button>
          ))}
        </div>
        <RoundedButton
          className="mx-16 mt-30 mb-20 h-44 shrink-0 rounded-4 bg-[#f2f2f2] text-16 text-sub"
          onTap={() => popup.close()}
        >
          取消
        </RoundedButton>
      </DraggableSheet>
    )),
};
