import { observer } from 'mobx-react-lite';
import { LoginFirst } from '../../account/LoginFirst';
import { HiddenMatchesBar } from './HiddenMatchesBar';
import { ListFloor } from './ListFloor';
import type { ListTab } from './ListTab';
import { MatchList } from './MatchList';

/** A tab with one match list. */
export const ListTabView = observer(({ tab }: { tab: ListTab }) => {
  const { list } = tab;
  return (
    <div className="relative h-full">
      <MatchList list={list} />
      <ListFloor list={list} loading={list.matches.phase === 'loading'} />
    </div>
  );
});

/** The tab with the matches that the user follows. */
export const FocusTabView = observer(({ tab, onFollow }: { tab: ListTab; onFollow: () => void }) => {
  const { list } = tab;
  return (
    <LoginFirst text="登录后才能关注比赛">
      <div className="relative h-full">
        <MatchList list={list} onFollow={onFollow} />
        <HiddenMatchesBar list={list} />
      </div>
    </LoginFirst>
  );
});
