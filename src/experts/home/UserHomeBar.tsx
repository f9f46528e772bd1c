/*
 * Draws the app bar of a home page and, once the header's name has scrolled away, the person in
 * it. The page owns the showTitle box and sets it while scrolling. As the box is read only here, a
 * change redraws this bar and not the whole page.
 */
import type { IObservableValue } from 'mobx';
import { observer } from 'mobx-react-lite';
import { UserAppBarTitle } from '../../account/UserAppBarTitle';
import { AppBar } from '../../kit/AppBar';
import { AssetImage } from '../../kit/AssetImage';
import { useHome } from './UserHomeController';

/** The bar over a home page. The header slides away under it, so it carries on the header's picture. */
export const UserHomeBar = observer(({ showTitle }: { showTitle: IObservableValue<boolean> }) => {
  const { data } = useHome();
  // The layers stack as written: picture, coloured sheet, bar. Without a visible title a heading
  // for screen readers takes its place, so the page keeps a name.
  return (
    <div className="relative overflow-clip bg-brand">
      <AssetImage name="user_header_bg.png" className="absolute inset-x-0 top-0 w-full max-w-none" />
      <div className="fold-in absolute inset-0 bg-brand" />
      <AppBar
        wide
        className="relative bg-transparent text-white"
        leadingColor="white"
        title={
          showTitle.get() && data ? (
            <UserAppBarTitle
              white
              logo={data.userLogo}
              name={data.userName}
              focus={data.isFocus}
              userId={data.userId}
              expertId={data.expertId}
            />
          ) : (
            <span className="sr-only">个人主页</span>
          )
        }
      />
    </div>
  );
});
