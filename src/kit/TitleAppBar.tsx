import type { ReactNode } from 'react';
import { AppBar } from './AppBar';

/** The bar of the settings and account pages, which lets the page shine through. */
export const TitleAppBar = ({ title, actions }: { title: string; actions?: ReactNode }) => (
  <AppBar title={<span className="text-17">{title}</span>} actions={actions} className="bg-transparent" />
);
