import type { ReactNode } from 'react';
import { Card } from '../Card';

/** A card of rows with thin lines between them. */
export const SettingsCard = ({ children }: { children: ReactNode }) => (
  <Card className="*:not-first:before:absolute *:relative *:not-first:before:inset-x-12 *:not-first:before:top-0 *:not-first:before:border-line *:not-first:before:border-t-[0.5px]">
    {children}
  </Card>
);
