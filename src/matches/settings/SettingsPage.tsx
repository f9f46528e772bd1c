import type { ReactNode } from 'react';
import { AppBar } from '../../kit/AppBar';

/** A page of settings: cards below each other on grey. */
export const SettingsPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <div className="flex h-full flex-col bg-ground">
    <AppBar title={title} />
    <main className="flex min-h-0 flex-1 flex-col gap-10 overflow-y-auto px-8 pt-10 pb-[calc(50px+env(safe-area-inset-bottom))] *:shrink-0">
      {children}
    </main>
  </div>
);

/** Stands above the cards of a section. */
export const SectionHeading = ({ children }: { children: ReactNode }) => (
  <h2 className="px-8 pt-6 text-14 text-sub first:pt-0">{children}</h2>
);
