import { User } from '../../account/User';
import { showChannelSheet } from '../../kit/channels/ChannelSheet';
import type { HomeNewsController } from './HomeNewsController';
import { NewsChannelEditController } from './NewsChannelEditController';
import { NewsChannelEditor } from './NewsChannelEditor';

/** Lets the user look after their channels, and shows the one that they have tapped. */
export const chooseChannel = (home: HomeNewsController) =>
  User.needLogin(async () => {
    const editor = new NewsChannelEditController();
    const chosen = await showChannelSheet<string>(<NewsChannelEditor editor={editor} />);
    // Meanwhile they may open the sheet again.
    void home.showClass(chosen ?? null, async () => {
      await editor.settle();
      await home.classes.reload({ quiet: true });
    });
  });
