import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { pages } from '../core/pages';
import { network } from '../platform/network';
import { reloadPictures } from './lostPictures';

function subscribe(callback: () => void) {
  const listening = new AbortController();
  network.onChange(callback, listening.signal);
  return () => listening.abort();
}

/** Says above the pages that there is no connection. The launch page asks for one by itself. */
export const OfflineNotice = observer(({ children }: { children: ReactNode }) => {
  const connection = useSyncExternalStore(subscribe, () => network.connection);
  useEffect(() => {
    if (connection !== 'none') reloadPictures();
  }, [connection]);
  const shown = connection === 'none' && pages.current !== '/';
  return (
    <>
      <div className={shown ? 'absolute inset-0 top-24' : 'contents'}>{children}</div>
      <p
        role="status"
        className={
          shown
            ? 'absolute inset-x-0 top-0 bg-[#feecec] pt-[env(safe-area-inset-top)] text-center text-12 text-brand leading-24'
            : undefined
        }
      >
        {shown && '网络已断开，恢复后自动刷新'}
      </p>
    </>
  );
});
