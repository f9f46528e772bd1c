import { usePage } from '../../core/PageStackView';

export interface WebViewArgs {
  title: string;
  url: string;
  /** Whether a long press on the page does nothing. */
  longpress: boolean;
}

/** Shows a web address inside the app. */
export default function WebViewPage() {
  const { args } = usePage<Partial<WebViewArgs>>();
  const isWeb = /^https?:\/\//.test(args?.url ?? '');
  return (
    <div className="h-full bg-ground">{isWeb && <iframe title="网页" src={args.url} className="size-full" />}</div>
  );
}
