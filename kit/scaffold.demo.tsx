import type { ReactNode } from 'react';
import { ToastUtils } from '../src/core/ToastUtils';
import { RefreshList } from '../src/kit/list/RefreshList';
import { PageFrame } from '../src/kit/PageFrame';
import { Scroller } from '../src/kit/Scroller';
import { TitleAppBar } from '../src/kit/TitleAppBar';
import { BoxedDateTabBar } from '../src/kit/tabs/BoxedDateTabBar';
import { useTabs } from '../src/kit/tabs/useTabs';
import { AppApi } from '../src/resources/AppApi';
import { ResourceEntity } from '../src/resources/ResourceEntity';
import { FadingAppBarScaffold } from '../src/resources/scaffold/FadingAppBarScaffold';
import { FadingBannerScaffold } from '../src/resources/scaffold/FadingBannerScaffold';
import type { Samples } from './KitPage';

const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="360" height="240"><linearGradient id="a"><stop stop-color="#f6ad55"/><stop offset="1" stop-color="#c53030"/></linearGradient><rect width="360" height="240" fill="url(#a)"/><circle cx="90" cy="130" r="60" fill="#fff3"/></svg>',
)}`;

const { getAppList } = AppApi;
AppApi.getAppList = async (key, options) =>
  key === 'app_lbt' ? [new ResourceEntity({ button: 'kit', imgUrl: picture })] : getAppList(key, options);

const banners = ['足球', '篮球'].map(title => new ResourceEntity({ title, imgUrl: picture }));

const Page = ({ children }: { children: ReactNode }) => <div className="h-600">{children}</div>;

const Rows = ({ name }: { name: string }) => (
  <RefreshList onRefresh={() => new Promise(resolve => setTimeout(resolve, 1000))} clamping headerClass="bg-ground">
    {Array.from({ length: 20 }, (_, i) => `${name} ${i + 1}`).map(text => (
      <p key={text} className="mx-8 mt-8 h-60 rounded-8 bg-white px-12 leading-60">
        {text}
      </p>
    ))}
  </RefreshList>
);

const ActionButton = () => (
  <button type="button" className="h-44 px-16">
    明细
  </button>
);

const days = [1, 2, 3, 4, 5, 6, 7].map(day => new Date(2026, 2, day));

function Days() {
  const tabs = useTabs();
  return (
    <Page>
      <FadingAppBarScaffold
        bannerKey="kit"
        title="预测King"
        needScroll
        titleFade
        aboveFade
        cornerFade
        aboveWidget={<p className="pt-120 text-center text-24 text-white">赢取千万球票</p>}
        bodyTopWidget={
          <div className="pb-8">
            <BoxedDateTabBar dates={days} {...tabs} />
          </div>
        }
        {...tabs}
      >
        {days.map(day => (
          <Rows key={day.getDate()} name={`${day.getDate()}日 比赛`} />
        ))}
      </FadingAppBarScaffold>
    </Page>
  );
}

export default {
  'FadingAppBarScaffold, needScroll': Days,

  FadingAppBarScaffold: () => (
    <Page>
      <FadingAppBarScaffold bannerKey="kit" title="示例" action={<ActionButton />}>
        <p className="h-900 p-16">只有这里滚动。</p>
      </FadingAppBarScaffold>
    </Page>
  ),

  'FadingAppBarScaffold, no banner': () => (
    <Page>
      <FadingAppBarScaffold
        bannerKey="none"
        title="预测King"
        needScroll
        titleFade
        bannerHeight="calc(var(--page-width) * 0.64)"
      >
        <Rows name="比赛" />
      </FadingAppBarScaffold>
    </Page>
  ),

  'FadingBannerScaffold, head': () => (
    <Page>
      <FadingBannerScaffold
        title="帮助与反馈"
        actions={<ActionButton />}
        banners={banners}
        aspectRatio={375 / 198}
        bannerHeight="calc(var(--page-width) * 0.32)"
        onBanner={index => ToastUtils.show(`${index + 1}`)}
        head={<p className="rounded-t-8 bg-ground px-16 leading-54">这里不滚动</p>}
      >
        <p className="mx-8 h-900 shrink-0 rounded-8 bg-white p-16">滚动时图片淡出。</p>
      </FadingBannerScaffold>
    </Page>
  ),

  PageFrame: () => (
    <Page>
      <PageFrame title="列表" actions={<ActionButton />}>
        <Rows name="订单" />
      </PageFrame>
    </Page>
  ),

  'PageFrame, Scroller, footer': () => (
    <Page>
      <PageFrame title="问题详情" className="bg-white" footer={<p className="h-44 px-16 leading-44">不随内容滚动</p>}>
        <Scroller className="px-16">
          <p className="h-900 pt-16">这里滚动。</p>
        </Scroller>
      </PageFrame>
    </Page>
  ),

  TitleAppBar: () => (
    <div className="bg-ground">
      <TitleAppBar title="账号与安全" />
    </div>
  ),
} satisfies Samples;
