import type { ComponentProps, ReactNode } from 'react';
import { PageFrame } from '../PageFrame';
import { Scroller } from '../Scroller';

/** The frame of a page with settings: cards below each other on grey. */
export const SettingsFrame = ({ children, ...frame }: ComponentProps<typeof PageFrame>) => (
  <PageFrame {...frame}>
    <Scroller className="flex flex-col gap-10 px-8 pt-10 pb-[calc(50px+env(safe-area-inset-bottom))] *:shrink-0">
      {children}
    </Scroller>
  </PageFrame>
);

/** Stands above the cards of a section. */
export const SectionHeading = ({ children }: { children: ReactNode }) => (
  <h2 className="px-12 pt-6 text-14 text-sub first:pt-0">{children}</h2>
);
