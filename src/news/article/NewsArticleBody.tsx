import { breakable } from '../../kit/breakable';
import { HtmlText } from '../../kit/HtmlText';
import { doJump } from '../../kit/jump';
import type { NewsEntity } from '../NewsEntity';
import { Publisher } from './Publisher';
import { RelatedChips } from './RelatedChips';

interface Props {
  news: NewsEntity;
  /** Leaves out whatever leads on. */
  simple: boolean;
}

/** Editors link to pages of the app. Addresses in the web are what they have left by mistake. */
const openLink = (address: string) => address.includes('http') || doJump(address);

/** An article from its title to its last line. */
export const NewsArticleBody = ({ news, simple }: Props) => (
  <article className="bg-white px-20 pt-14 pb-20">
    <h2 className="wrap-anywhere font-medium text-22 leading-[1.35]">{news.title}</h2>
    <p className="mt-8 text-12 text-faint">{news.publicTime}</p>
    {!simple && <Publisher news={news} className="mt-16" />}
    <HtmlText
      html={news.content}
      gap={8}
      photos
      links={!simple && openLink}
      className="mt-16 text-18 leading-[1.6] tracking-[-0.6px] [&_a]:text-[#2766d6]"
    />
    <div className="h-24" />
    {!simple && news.hrefList && <RelatedChips links={news.hrefList} />}
    {news.media && <p className={`mb-8 ${small}`}>{breakable(`转载自：${news.media}`)}</p>}
    <p className={`leading-[1.4] ${small}`}>{breakable(news.disclaimer ?? '')}</p>
  </article>
);

const small = 'text-justify font-light text-12 text-faint';
