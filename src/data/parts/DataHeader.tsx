import type { ReactNode } from 'react';
import { NetworkImage } from '../../kit/NetworkImage';
import { PageTitle } from '../../kit/PageTitle';

interface Props {
  logo: string | null | undefined;
  /** Stands for a logo that can't be shown. By default a grey box does. */
  placeholder?: string;
  logoClass?: string;
  name: string | null | undefined;
  nameEn: string | null | undefined;
  /** What stands at the right end, such as the button that follows it. */
  children?: ReactNode;
}

/** What a league or a team is: its logo and its names. */
export const DataHeader = ({ logo, placeholder, logoClass = 'size-54', name, nameEn, children }: Props) => (
  <div className="flex items-center gap-12 text-white">
    <NetworkImage
      src={logo}
      {...(placeholder && { fallback: placeholder })}
      className={`object-contain ${logoClass}`}
    />
    <div className="min-w-0 flex-1">
      {/* Long ones get smaller before they are cut. */}
      <PageTitle className={`line-clamp-3 font-medium ${(name?.length ?? 0) > 7 ? 'text-16 leading-20' : 'text-20'}`}>
        {name}
      </PageTitle>
      {nameEn && <p className="truncate text-14 opacity-80">{nameEn}</p>}
    </div>
    {children}
  </div>
);
