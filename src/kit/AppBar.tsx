import type { ReactNode } from 'react';
import { BackButton } from './BackButton';
import { PageTitle } from './PageTitle';

interface Props {
  title?: ReactNode;
  /** Controls at the right end. */
  actions?: ReactNode;
  showLeading?: boolean;
  leadingColor?: string;
  /** What the arrow does in place of closing the page. */
  onBack?: () => void;
  /** Gives the title all the room between the controls. */
  wide?: boolean;
  /** Colours, and how the bar lies over the page. */
  className?: string;
}

/** The bar on top of a page: a back arrow, the title in the middle, actions. It stays clear of the status bar. */
export function AppBar(props: Props) {
  const { title, actions, showLeading = true, leadingColor = 'black', wide = false, className = '' } = props;
  return (
    <header className={`app-bar ${wide ? 'grid-cols-[auto_1fr_auto]' : ''} ${className}`}>
      <div className="flex h-44 min-w-40 items-center pl-16">
        {showLeading && <BackButton color={leadingColor} onTap={props.onBack} />}
      </div>
      {title ? <PageTitle className="truncate font-medium text-18">{title}</PageTitle> : <span />}
      <div className={`flex ${wide ? 'min-w-8' : 'min-w-40'} items-center justify-end`}>{actions}</div>
    </header>
  );
}
