import { observer } from 'mobx-react-lite';
import { pages } from '../core/pages';
import { overlay } from '../core/ToastUtils';
import { LoadingSpinner } from './LoadingSpinner';

/** While the next page is fetched. */
const opening = { text: null, loading: true, dismissible: false };

/** Draws the toast or loading indicator over everything before it. While one shows, the pages get no touches. */
export const LoadingOverlay = observer(() => {
  const item = overlay.item ?? (pages.top?.phase === 'loading' ? opening : null);
  // The app is inert while a page of the phone lies over it, and this shows above that page.
  return (
    <div
      role="status"
      className={item ? 'absolute inset-0 grid touch-none place-items-center p-40 in-[[inert]]:z-2' : undefined}
      onClick={() => item?.dismissible && overlay.close(item)}
    >
      {item && (
        <div
          className={`flex max-w-full flex-col items-center gap-12 rounded-10 bg-[#4c4c4c] px-20 py-15 text-15 text-white ${item.loading ? 'animate-late' : ''}`}
        >
          {item.loading && <LoadingSpinner size={45} />}
          {item.text ? (
            <span className="wrap-anywhere whitespace-pre-line text-center">{item.text}</span>
          ) : (
            <span className="sr-only">加载中</span>
          )}
        </div>
      )}
    </div>
  );
});
