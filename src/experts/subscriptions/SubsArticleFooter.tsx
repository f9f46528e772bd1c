import { pages } from '../../core/pages';
import { RoundedButton } from '../../kit/RoundedButton';
import type { SubsArticleEntity } from './SubsArticleEntity';

/** What it costs to read an article to its end. */
export const SubsArticleFooter = ({ article: { priceLine, expertId } }: { article: SubsArticleEntity }) => (
  <footer className="absolute inset-x-12 bottom-[calc(16px+env(safe-area-inset-bottom))] flex h-48 items-center justify-between gap-8 rounded-full bg-white pr-4 pl-20 shadow-[0_2px_12px_#0f499f26]">
    <span className="truncate font-medium text-16 text-brand">{priceLine}</span>
    <RoundedButton
      className="h-40 w-108 shrink-0 bg-brand font-medium text-14 text-white"
      onTap={() => void pages.push('/pick/subs/pay', { args: expertId })}
    >
      订阅TA
    </RoundedButton>
  </footer>
);
