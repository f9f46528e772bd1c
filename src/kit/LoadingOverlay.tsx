import { observer } from 'mobx-react-lite';
import { pages } from '../core/pages';
import { overlay } from '../core/ToastUtils';
import { LoadingBox } from './LoadingBox';

/** While the next page is fetched. */
const opening = { text: null, loading: true, dismissible: false };

/** Draws the toast or loading indicator over everything before it. While one shows, the pages get no touches. */
export const LoadingOverlay = observer(() => {
  const { top } = pages;
  const told = overlay.item?.page && overlay.item.page !== top ? null : overlay.item;
  const item = told ?? (top?.phase === 'loading' ? opening : null);
  // The app is inert while a page of the phone lies over it, and this shows above that page.
  return (
    <div
      role="status"
      data-closer={item?.dismissible || undefined}
      className={item ? 'absolute inset-0 grid touch-none place-items-center p-40 in-[[inert]]:z-2' : undefined}
      onClick={() => item?.dismissible && overlay.close(item)}
    >
      {item && <LoadingBox {...item} />}
    </div>
  );
});
