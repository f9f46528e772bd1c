import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { container } from '../core/Container';
import { usePage } from '../core/PageStackView';
import { BackButton } from '../kit/BackButton';
import { LoadedView } from '../kit/LoadedView';
import { PageTitle } from '../kit/PageTitle';
import { FailedView } from '../kit/state/FailedView';
import { SkeletonView } from '../kit/state/SkeletonView';
import { Pager } from '../kit/tabs/Pager';
import { PictureTabs } from '../kit/tabs/PictureTabs';
import { onEvent } from '../platform/analytics';
import { ExpertTabController } from './ExpertTabController';
import { ExpertLobbyView } from './lobby/ExpertLobbyView';

/** What the tab doesn't open on. */
const others = {
  top: () => import('./top/ExpertRankView'),
  plan_form: () => import('../plans/forms/PlanFormView'),
};

/** The tab "方案". Where the server hides it, it can still open as a page of its own. */
export default observer(function ExpertTabView() {
  const { signal } = usePage();
  const [tab] = useState(() => container.put('ExpertTabController', () => new ExpertTabController(), { signal }));
  const { parts, tabIndex, toIndex } = tab;
  return (
    <div className="flex h-full flex-col bg-white pt-[env(safe-area-inset-top)]">
      <div className="relative">
        <PictureTabs
          tabs={parts}
          index={tabIndex}
          onIndex={index => {
            onEvent('sytab', { sytab: String(index) });
            toIndex(index);
          }}
          className={`h-44 justify-center border-line *:flex-none! ${tab.current.key === 'plan_form' ? '' : 'border-b-[0.5px]'}`}
        />
        <PageTitle>方案</PageTitle>
        <BackButton color="black" className="absolute inset-y-0 left-12 z-1" />
      </div>
      <Pager index={tabIndex} onIndex={toIndex}>
        {parts.map(({ key }) =>
          key === 'expert' ? (
            <ExpertLobbyView key={key} />
          ) : (
            <LoadedView
              key={key}
              load={others[key]}
              waiting={<SkeletonView />}
              failed={retry => <FailedView text="页面加载失败，请检查网络" onRetry={retry} />}
            />
          ),
        )}
      </Pager>
    </div>
  );
});
