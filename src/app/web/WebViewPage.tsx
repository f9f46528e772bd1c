import { useState } from 'react';
import { User } from '../../account/User';
import { fillAddress } from '../../kit/fillAddress';
import type { WebViewArgs } from '../../kit/openWeb';
import { PageFrame } from '../../kit/PageFrame';
import { EmptyView } from '../../kit/state/EmptyView';
import { WebFrame } from '../../kit/WebFrame';
import { isWebAddress } from '../../platform/browser';
import { isOwnAddress } from '../../platform/settings';
import { LocalStore } from '../../server/LocalStore';

/** Shows a web address inside the app. */
export default function WebViewPage({ args }: { args: WebViewArgs | null }) {
  // The address stays when the token is renewed, or the page would load again.
  const [url] = useState(() => filled(args?.url ?? '', args?.foreign === true));
  return (
    <PageFrame>
      <div className="min-h-0 flex-1 pb-[env(safe-area-inset-bottom)]">
        {isWebAddress(url) ? (
          <WebFrame url={url} longpress={args?.longpress === true} foreign={args?.foreign === true} />
        ) : (
          <EmptyView text="网页地址无效" fill />
        )}
      </div>
    </PageFrame>
  );
}

/** Puts the user into an address of ours, unless a page of others has brought it: it might lead on to them. */
const filled = (url: string, isForeign: boolean) =>
  !isForeign && isOwnAddress(url)
    ? fillAddress(url, String(User.userInfo?.id ?? null), String(LocalStore.loginAuth?.token ?? null))
    : url;
