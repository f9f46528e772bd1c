import type { ComponentProps } from 'react';
import { AppBar } from './AppBar';

/** The bar of the account's pages, which lets the page shine through. */
export const TitleAppBar = ({ title, ...props }: Omit<ComponentProps<typeof AppBar>, 'className'>) => (
  <AppBar {...props} title={title && <span className="text-17">{title}</span>} className="bg-transparent" />
);
