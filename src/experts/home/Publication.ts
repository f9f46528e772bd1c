import type { Marked } from '../../core/markRows';
import { pageOf, type RowPage } from '../../core/readRows';
import { integer, object, type Reader, readerOf } from '../../core/record';
import { NewsEntity } from '../../news/NewsEntity';
import { Rows } from '../../plans/Rows';
import { SubsArticleItemEntity } from './SubsArticleItemEntity';

/** The server's numbers of the kinds: what the news feature shows, plans, and articles for subscribers. */
const kinds = { 1: NewsEntity, 2: Rows, 3: SubsArticleItemEntity };

type Kind = keyof typeof kinds;

/** Something that a person has published. */
export interface Publication extends Marked {
  /** Each kind counts for itself. */
  id: string | null;
  item: NewsEntity | Rows | SubsArticleItemEntity;
}

const publicationOf =
  (kind: Kind): Reader<Publication> =>
  (json, key) => {
    const item = readerOf<Publication['item']>(kinds[kind])(json, key);
    return { id: item.id === null ? null : `${kind}-${item.id}`, item };
  };

/** How many come at a time. */
export const pageSize = 30;

/** A page of publications of one kind. */
export const publicationsOf = (kind: Kind) => pageOf(publicationOf(kind), pageSize);

/** The same with mixed ones. Those of kinds that this version of the app doesn't know are left out. */
export const mixedPublications: Reader<RowPage<Publication>> = (reply, key) => {
  const page = pageOf<Publication | (Marked & { item: null })>((json, key) => {
    const { type, data } = object(json, key);
    const kind = integer(type, 'type');
    return Object.hasOwn(kinds, kind) ? publicationOf(kind as Kind)(data, key) : { item: null };
  }, pageSize)(reply, key);
  return { ...page, rows: page.rows.filter(row => row.item !== null) };
};
