import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AiModelList } from '../../ai/list/AiModelList';
import { container } from '../../core/Container';
import { usePage } from '../../core/PageStackView';
import { Pager } from '../../kit/tabs/Pager';
import { PictureTabs } from '../../kit/tabs/PictureTabs';
import { DataCentreView } from './DataCentreView';
import { DataTabController } from './DataTabController';

/** The tab 数据. */
export default observer(function DataTabPage() {
  const { signal } = usePage();
  const [tab] = useState(() => container.put('DataTabController', () => new DataTabController(), { signal }));
  const { parts, tabIndex, toIndex, models, centre } = tab;
  return (
    <div className="flex h-full flex-col bg-white pt-[env(safe-area-inset-top)]">
      <PictureTabs tabs={parts} index={tabIndex} onIndex={toIndex} className="h-44 justify-center *:flex-none!" />
      <div className="flex min-h-0 flex-1 overflow-hidden rounded-t-10 border-line border-t-[0.5px]">
        <Pager index={tabIndex} onIndex={toIndex}>
          {parts.map(({ key }) =>
            key === 'ai' ? <AiModelList key={key} handle={models} /> : <DataCentreView key={key} centre={centre} />,
          )}
        </Pager>
      </div>
    </div>
  );
});
