import { usePage } from '../../core/PageStackView';
import { WebFrame } from '../../kit/WebFrame';

/** The web page that the server lets the app start with. */
export default function LaunchWebPage() {
  const { args } = usePage<string>();
  return (
    <div className="h-full bg-white pt-[env(safe-area-inset-top)] pb-[env(safe-area-inset-bottom)]">
      <WebFrame url={args} longpress walksBack />
    </div>
  );
}
