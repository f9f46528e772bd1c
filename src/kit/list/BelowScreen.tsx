import type { ReactNode } from 'react';
import { usePainted } from './usePainted';

/** What nobody sees before they scroll: it is drawn once the frame above it is painted, so that it keeps nobody waiting. */
export const BelowScreen = ({ children }: { children: ReactNode }) => usePainted() && children;
