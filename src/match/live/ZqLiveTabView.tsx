/*
 * Draws one card with three pills, of which the controller's `part` picks the content: text,
 * events or statistics. The hooks load all three and, while the match is in play, keep asking for
 * them anew. The controller chooses the first part as soon as the answers allow it; a tap on a
 * pill goes through `live.show` and comes back as a new `part`. Until there is content, a
 * countdown or a spinner stands in its place.
 */
import { observer } from 'mobx-react-lite';
import { useController } from '../../core/PageStackView';
import { Card } from '../../kit/Card';
import { FoldContext } from '../../kit/list/Fold';
import { RefreshList } from '../../kit/list/RefreshList';
import { useLoad } from '../../kit/list/useLoad';
import { useReload } from '../../kit/list/useReload';
import { LateSpinner } from '../../kit/state/LateSpinner';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { PillTabBar } from '../../kit/tabs/PillTabBar';
import { AdBanner } from '../../resources/banner/AdBanner';
import { useMatch } from '../detail/MatchDetailController';
import type { MatchInfoEntity } from '../detail/MatchInfoEntity';
import { groupEvents } from './eventGroups';
import { KeyStatistics } from './KeyStatistics';
import { KickoffCountdown } from './KickoffCountdown';
import { MatchEventsTimeline } from './MatchEventsTimeline';
import { TechnicStatsBars } from './TechnicStatsBars';
import { TextLiveTimeline } from './TextLiveTimeline';
import { ZqLiveController } from './ZqLiveController';

/**
 * In the order of `parts` and of `contents` below, since one index serves all three.
 */
const titles = ['文字直播', '重要统计', '技术统计'];

/** The tab 赛况 of a football match. */
export default observer(function ZqLiveTabView() {
  const match = useMatch<MatchInfoEntity>();
  const live = useController(() => new ZqLiveController(match));
  const { text, events, technic, part, isPlaying } = live;
  // Their order is that of the questions.
  useLoad(technic);
  useLoad(events);
  useLoad(text);
  // The text is given 10, the other two 40. When play ends all three get null, and the controller
  // itself reloads each one last time.
  useReload(10, isPlaying ? text : null);
  useReload(40, isPlaying ? events : null);
  useReload(40, isPlaying ? technic : null);

  // False as well while the head has not loaded, so the spinner shows then and not the countdown.
  const isToCome = match.head.value?.state === 'notStart';
  // Events count as empty when none of them would be drawn, even if the server sent some. Before
  // kickoff the statistics count as empty whatever they hold.
  const contents = [
    { load: text, isEmpty: !text.value?.length, view: <TextLiveTimeline /> },
    { load: events, isEmpty: !groupEvents(events.value ?? []).length, view: <MatchEventsTimeline /> },
    {
      load: technic,
      isEmpty: isToCome || (technic.value?.isTechEmpty ?? true),
      view: <TechnicStatsBars />,
    },
  ];
  // Compared with null because part 0, the text, is a valid choice.
  const content = part === null ? null : contents[part]!;

  return (
    <RefreshList onRefresh={() => match.refresh(live.reload)}>
      <AdBanner pageKey="match_zq_赛况" className="m-8 mb-0" eventId="ggw_bsxq_sk" />
      <div className="h-8" />
      <KeyStatistics />
      <Card className="mx-8 mb-50 py-16">
        <PillTabBar labels={titles} index={part ?? -1} onIndex={index => live.show(index)} />
        <div className="flex min-h-250 flex-col">
          {/* The same sign, whether the part or its content is waited for. */}
          {(!content || content.load.phase === 'loading') &&
            (isToCome ? <KickoffCountdown /> : <LateSpinner className="mx-auto mt-50" />)}
          {/* A failure stands in the middle of the card, whatever folds away above it. */}
          <FoldContext value={null}>
            {content && (
              <LoadingWidget
                key={part}
                load={content.load}
                data={content.isEmpty}
                loadingView={null}
                emptyView={<KickoffCountdown />}
              >
                {() => content.view}
              </LoadingWidget>
            )}
          </FoldContext>
        </div>
      </Card>
    </RefreshList>
  );
});
