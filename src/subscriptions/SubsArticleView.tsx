import { observer } from 'mobx-react-lite';
import { AvatarNameLabel } from '../account/AvatarNameLabel';
import { FollowButton } from '../account/FollowButton';
import { AssetImage } from '../kit/AssetImage';
import { HtmlText } from '../kit/HtmlText';
import { PageTitle } from '../kit/PageTitle';
import { PaidTextLine } from '../payments/PaidTextLine';
import { FriendlyTip } from '../resources/FriendlyTip';
import { useResources } from '../resources/useResources';
import type { SubsArticleEntity } from './SubsArticleEntity';

const tipKey = 'subs_article';

export const SubsArticleView = observer(({ article }: { article: SubsArticleEntity }) => {
  const hasTip = !!useResources('app_res_tips', tipKey)[0]?.content;
  return (
    <article className="pb-[calc(80px+env(safe-area-inset-bottom))]">
      <header className="px-16 pt-10">
        <PageTitle className="font-medium text-22 leading-30">{article.title}</PageTitle>
        <p className="mt-10 text-12 text-faint">{article.infoLine}</p>
        <div className="mt-6 flex h-50 items-center justify-between gap-8">
          <AvatarNameLabel
            logo={article.logo}
            userId={article.expertId}
            name={article.name}
            chips={[article.firstTag, article.secondTag]}
          />
          <FollowButton expertId={article.expertId} focus={article.isFouc} />
        </div>
      </header>
      <HtmlText
        html={article.html}
        gap={25}
        links={false}
        photos
        className="mx-16 mt-8 pb-25 text-18 leading-[1.6] tracking-[-0.6px]"
      />
      {!article.read && (
        <div className="px-16">
          <PaidTextLine />
          <div className="relative flex aspect-343/140 flex-col items-center justify-center gap-8">
            <AssetImage name="subs_article_back.png" className="absolute inset-0 size-full" />
            <AssetImage name="subs_unreadable.png" width={48} className="relative" />
            <p className="relative text-14 text-sub">{article.tipContent ?? '付费可查看比赛分析'}</p>
          </div>
        </div>
      )}
      {hasTip && <FriendlyTip tipKey={tipKey} />}
    </article>
  );
});
