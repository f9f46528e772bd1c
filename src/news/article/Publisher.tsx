import { AvatarNameLabel } from '../../account/AvatarNameLabel';
import { FollowButton } from '../../account/FollowButton';
import { pages } from '../../core/pages';
import { onEvent } from '../../platform/analytics';
import type { NewsEntity } from '../NewsEntity';

interface Props {
  news: NewsEntity;
  className?: string;
}

const report = (tap: number) => onEvent('zxxq', { zxxq: tap });

/** Who has published something, on its own page. */
export const Publisher = ({ news: { publisherId, logo, publicerName, focus }, className = '' }: Props) => (
  <div className={`flex items-center justify-between gap-8 ${className}`}>
    <AvatarNameLabel
      logo={logo}
      userId={publisherId}
      name={publicerName}
      needJump={() => {
        report(2);
        void pages.push('/user/page', { args: publisherId, params: { type: '1' } });
      }}
    />
    <FollowButton userId={publisherId} focus={focus} onChange={focus => report(focus ? 3 : 7)} />
  </div>
);
