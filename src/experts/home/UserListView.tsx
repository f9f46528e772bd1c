/*
 * Lists what a person has published, page by page, for the tabs of mixed, news and subscriber
 * content. getPage picks the request by the tab's type, and the replies it passes on are all pages
 * of Publication, so one list and one cell serve every such tab. The cell then goes by the class
 * of the item and not by the tab.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { How } from '../../core/Load';
import { PagedList } from '../../core/PagedList';
import { emptyPage } from '../../core/readRows';
import type { CellProps } from '../../kit/list/GroupedList';
import { PagedRows } from '../../kit/list/PagedRows';
import { useVisits } from '../../kit/list/useVisits';
import { NewsCell } from '../../news/NewsCell';
import { NewsEntity } from '../../news/NewsEntity';
import { NewsPostCell } from '../../news/NewsPostCell';
import { PlanCard } from '../../plans/PlanCard';
import { Rows } from '../../plans/Rows';
import type { ListType } from './homeTabs';
import type { Publication } from './Publication';
import { SubscriptionBar } from './SubscriptionBar';
import { UserHomeApi } from './UserHomeApi';
import { useHome } from './UserHomeController';
import type { UserHomeEntity } from './UserHomeEntity';
import { withSubsBar } from './withSubsBar';

/** The numbers by which the server knows what the news feature shows. */
const newsTypes: Partial<Record<ListType, number>> = { article: 1, post: 2, video: 3 };

async function getPage(type: ListType, { userId, expertId }: UserHomeEntity, page: number, how: How) {
  // Has to come first: this type has no number in newsTypes and would otherwise get the list of
  // everything.
  if (type === 'subscribe') return UserHomeApi.getSubsArticleList(expertId ?? '', page, how);
  const newsType = newsTypes[type];
  if (!newsType) return UserHomeApi.getUserAllPublish(expertId, userId, page, how);
  // The request below knows people by their user id alone, so without one the list is empty and
  // the server isn't asked.
  if (!userId) return emptyPage;
  return UserHomeApi.getUserPublish(userId, newsType, page, how);
}

/** A tab with what the person has published, of one kind or of all. */
export const UserListView = observer(({ type }: { type: ListType }) => {
  const home = useHome();
  // The list is made once and keeps the type of the first drawing, while the ids are read anew for
  // each page. The person must be loaded before a page is fetched.
  const [list] = useState(
    () => new PagedList<Publication>((page, how) => getPage(type, home.data!, page, how), { personal: 'partly' }),
  );
  useVisits(list);
  return (
    <PagedRows list={list} cell={PublicationCell} empty="暂无发布内容" rowHeight={160} {...withSubsBar}>
      {type === 'subscribe' && home.data?.isIdeaOpen === 1 && <SubscriptionBar />}
      <div className="h-8" />
    </PagedRows>
  );
});

function PublicationCell({ row: { item } }: CellProps<Publication>) {
  if (item instanceof Rows) return <PlanCard row={item} />;
  // Plans are dealt with above, so what isn't news here is an article for subscribers, the one
  // class with toNews.
  if (!(item instanceof NewsEntity)) return <NewsCell news={item.toNews()} showTime isSubscribe />;
  if (item.isPost) return <NewsPostCell data={item} hideFollow />;
  return <NewsCell news={item} />;
}
