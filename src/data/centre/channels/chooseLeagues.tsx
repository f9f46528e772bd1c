import { showChannelSheet } from '../../../kit/channels/ChannelSheet';
import type { SportCentre } from '../SportCentre';
import { LeagueChannelEditController } from './LeagueChannelEditController';
import { LeagueChannelEditSheet } from './LeagueChannelEditSheet';

/** Lets users look after the leagues among their tabs, and shows the one that they have tapped. */
export async function chooseLeagues(centre: SportCentre) {
  const editor = new LeagueChannelEditController(centre.kind.sport.index, centre.areas);
  const chosen = await showChannelSheet<number>(<LeagueChannelEditSheet editor={editor} />);
  // Meanwhile they may open the sheet again.
  void centre.showLeague(chosen ?? null, async () => {
    await editor.settle();
    await centre.channels.reload({ quiet: true });
  });
}
