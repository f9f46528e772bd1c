import { observer } from 'mobx-react-lite';
import { RefreshList } from '../../kit/list/RefreshList';
import { useMatch } from '../detail/MatchDetailController';

/** The tab 赛况 of a football match. */
export default observer(function ZqLiveTabView() {
  const { head } = useMatch();
  return (
    <RefreshList onRefresh={head.reload}>
      <div className="m-8 h-900 rounded-8 bg-white" />
    </RefreshList>
  );
});
