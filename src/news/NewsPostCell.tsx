import { observer } from 'mobx-react-lite';
import { AvatarNameLabel } from '../account/AvatarNameLabel';
import { FollowButton } from '../account/FollowButton';
import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
import { Block } from '../kit/Block';
import { NetworkImage } from '../kit/NetworkImage';
import type { NewsEntity } from './NewsEntity';
import { PinnedTag } from './PinnedTag';
import { PostBar } from './posts/PostBar';
import { PostImages } from './posts/PostImages';
import { PostLikeButton } from './posts/PostLikeButton';

interface Props {
  data: NewsEntity;
  /** On the page of the post it shows all of it, else the beginning. */
  detail?: boolean;
  hideFollow?: boolean;
  /** For users who have only the news: nothing leads elsewhere or needs a login. */
  simple?: boolean;
}

/** What a user has posted: words, pictures, and what others think of it. */
export const NewsPostCell = observer(({ data, detail = false, hideFollow = false, simple = false }: Props) => {
  const open = () => void pages.push(simple ? '/zixun/detial' : '/home/news', { args: data.id });
  const { publisherId, commentRecord } = data;
  const images = data.imgs?.split(',').filter(Boolean) ?? [];
  return (
    <Block className={detail ? 'shrink-0 px-16 pt-16' : 'mx-8 mb-8 px-12 pt-12'} {...(!detail && { onTap: open })}>
      {simple ? (
        <PlainPublisher post={data} />
      ) : (
        <div className="flex items-center justify-between gap-8">
          <AvatarNameLabel
            type={1}
            userId={publisherId}
            logo={data.logo}
            name={data.publicerName}
            subtitle={data.publicTime}
          />
          {!hideFollow && <FollowButton userId={publisherId} focus={data.focus} outlined={!detail} />}
        </div>
      )}
      <p className={`wrap-anywhere mt-8 whitespace-pre-wrap text-16 ${detail ? '' : 'line-clamp-2'}`}>
        {!detail && data.top === 1 && <PinnedTag />}
        {(detail ? data.content : data.summary) || '分享图片'}
      </p>
      {images.length > 0 && <PostImages addresses={images} ratios={data.imgRatio} limit={detail ? 9 : 3} />}
      {commentRecord && (
        <p className="wrap-anywhere mt-8 rounded-8 bg-ground p-8 text-15">
          <AssetImage name="hot_comment.png" width={30} height={20} alt="热评" className="mr-4 inline align-[-4px]" />
          {commentRecord.comment}
        </p>
      )}
      {simple ? <div className="h-12" /> : detail ? <PostLikeButton post={data} /> : <PostBar post={data} />}
    </Block>
  );
});

const PlainPublisher = ({ post: { logo, publicerName, publicTime } }: { post: NewsEntity }) => (
  <div className="flex items-center gap-8">
    <NetworkImage src={logo} fallback="my_person.png" className="size-40 rounded-full" />
    <p className="min-w-0">
      <span className="block truncate font-medium">{publicerName}</span>
      <span className="text-12 text-sub">{publicTime}</span>
    </p>
  </div>
);
