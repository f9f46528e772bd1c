import type { ReactNode } from 'react';
import { SectionTitle } from '../parts/SectionTitle';

interface Props {
  icon: string;
  title: string;
  children: ReactNode;
}

/** A part of the tab 情报 under its title. */
export const RemarkSection = ({ icon, title, children }: Props) => (
  <section className="mx-8">
    <SectionTitle icon={`match_info_${icon}.png`} title={title} />
    {children}
  </section>
);
