import type { ReactNode } from 'react';
import { pages } from '../../core/pages';
import { CancelRow } from './CancelRow';
import { DraggableSheet } from './DraggableSheet';

interface Options {
  title?: string;
  /** What follows the text of each option; null for nothing. */
  trailing?: readonly ReactNode[];
}

export const OptionSheet = {
  /** Lets the user choose one of the options, and answers its index; nothing when they cancel. */
  show: (options: readonly string[], { title, trailing }: Options = {}) =>
    pages.popup<number>('sheet', popup => (
      <DraggableSheet title={title ?? '请选择'}>
        {title && <h2 className="shrink-0 text-center text-17 text-faint leading-52">{title}</h2>}
        <ul className="divide-y-[0.5px] divide-line overflow-y-auto">
          {options.map((option, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a text may come twice
            <li key={index}>
              <button
                type="button"
                className="flex h-52 w-full items-center justify-center gap-2 px-16 text-17 text-[#292d32]"
                onClick={() => popup.close(index)}
              >
                <span className="truncate">{option}</span>
                {trailing?.[index]}
              </button>
            </li>
          ))}
        </ul>
        <CancelRow className="text-[#292d32]" />
      </DraggableSheet>
    )),
};
