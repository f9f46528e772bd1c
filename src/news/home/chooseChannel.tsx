import { reaction } from 'mobx';
import { User } from '../../account/User';
import { pages } from '../../core/pages';
import { userId } from '../../server/LocalStore';
import type { HomeNewsController } from './HomeNewsController';
import { NewsChannelEditController } from './NewsChannelEditController';
import { NewsChannelEditor } from './NewsChannelEditor';

/** Lets the user look after their channels, and shows the one that they have tapped. */
export const chooseChannel = (home: HomeNewsController) =>
  User.needLogin(async () => {
    const editor = new NewsChannelEditController();
    const chosen = await pages.popup<string>('sheet', sheet => {
      // What one user has begun must not end as the next one's.
      reaction(userId, () => sheet.close(), { signal: sheet.signal });
      return <NewsChannelEditor editor={editor} />;
    });
    await editor.settle();
    await home.classes.renew();
    home.toIndex(chosen);
  });
