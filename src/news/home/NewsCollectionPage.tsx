import { useState } from 'react';
import { usePage } from '../../core/PageStackView';
import { PageFrame } from '../../kit/PageFrame';
import { NewsFeedController } from './NewsFeedController';
import { NewsFeedView } from './NewsFeedView';

/** A collection of news, which the link to it names. */
export default function NewsCollectionPage({ args: channelKey }: { args: string }) {
  const { params } = usePage();
  const [feed] = useState(() => new NewsFeedController(channelKey));
  return (
    <PageFrame title={params.title}>
      <NewsFeedView feed={feed} />
    </PageFrame>
  );
}
