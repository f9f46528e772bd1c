import type { ReactNode } from 'react';
import { AssetImage } from '../../kit/AssetImage';

interface Props {
  icon: string;
  title: string;
  /** Controls at the right end. */
  children?: ReactNode;
}

/** The title of a card on the page of a match. */
export const SectionTitle = ({ icon, title, children }: Props) => (
  <div className="flex items-center gap-4 py-12">
    <AssetImage name={icon} width={24} height={24} />
    <h2 className="flex-1 font-medium text-16">{title}</h2>
    {children}
  </div>
);
