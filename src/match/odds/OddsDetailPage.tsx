/*
 * Draws the changes of one company's odds beside a menu of the companies to switch between. The
 * route's args pick the company, the match and the play type, while its params bring the two team
 * names for the title. The controller loads the companies, and their rows fill the menu. The
 * history stands next to it as soon as the controller has one. A tap on another row goes to the
 * controller, whose new index and history come back through the observer.
 */
import { observer } from 'mobx-react-lite';
import { useController, usePage } from '../../core/PageStackView';
import { PageFrame } from '../../kit/PageFrame';
import { SideMenu } from '../../kit/SideMenu';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { OddsDetailController } from './OddsDetailController';
import { OddsHistory } from './OddsHistory';
import type { OddsSport } from './OddsSport';

export type OddsDetailArgs = readonly [companyId: number | null, matchId: number, typeIndex: number];

/** The history of one company's odds for a match, with the other companies at the left. */
export const OddsDetailPage = observer(({ sport, args }: { sport: OddsSport; args: OddsDetailArgs }) => {
  const [companyId, matchId, typeIndex] = args;
  const { first, last } = usePage().params;
  // typeIndex is a place in sport.plays, not the server's code. A place that doesn't exist falls
  // back to the first play: football has four, so 4 opens the same as 0.
  const play = sport.plays[typeIndex] ?? sport.plays[0]!;
  const odds = useController(() => new OddsDetailController(sport, play, matchId, companyId));
  const { companies, history } = odds;
  return (
    <PageFrame
      wide
      className="bg-brand"
      barClass="bg-transparent text-white"
      leadingColor="white"
      title={
        <span className="flex gap-4 text-14">
          <span className="flex-1 truncate text-right">{first}</span>
          vs
          <span className="flex-1 truncate text-left">{last}</span>
        </span>
      }
      actions={<span className="w-40" />}
    >
      <div className="flex min-h-0 flex-1 overflow-hidden rounded-t-10 bg-white">
        <LoadingWidget load={companies}>
          {rows => (
            <>
              <SideMenu
                titles={rows.map(({ name }) => name ?? '')}
                selectedIndex={odds.selectIndex}
                onTap={index => index !== odds.selectIndex && void odds.setSelectIndex(index)}
              />
              {history && <OddsHistory sport={sport} play={play} history={history} />}
            </>
          )}
        </LoadingWidget>
      </div>
    </PageFrame>
  );
});
