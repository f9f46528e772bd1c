import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Loaded } from '../../core/Loaded';
import { pages } from '../../core/pages';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { SettingsFrame } from '../../kit/settings/SettingsFrame';
import { WaitingCard } from '../../kit/settings/WaitingCard';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { LinkRow } from '../LinkRow';
import { fetchTopics } from './fetchTopics';

/** Lets the user choose what to write about. Opened with what they want to report, it offers reasons for that. */
export default observer(function FeedbackChoicePage({ args: reportInfo = null }: { args?: string | null }) {
  const [topics] = useState(() => new Loaded(how => fetchTopics(reportInfo, how)));
  return (
    <SettingsFrame title={reportInfo === null ? '我要反馈' : '我要举报'} clear>
      <LoadingWidget load={topics} loadingView={<WaitingCard rows={3} />}>
        {rows => (
          <SettingsCard>
            {rows.map((topic, i) => (
              <LinkRow
                // biome-ignore lint/suspicious/noArrayIndexKey: reasons share their id
                key={i}
                text={topic.name}
                onTap={() => void pages.replace('/my/feedback', { args: topic })}
              />
            ))}
          </SettingsCard>
        )}
      </LoadingWidget>
    </SettingsFrame>
  );
});
