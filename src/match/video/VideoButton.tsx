/*
 * Draws the button that opens the choice of live sources, passing the tap through the login check
 * to the controller it finds for the page.
 */
import { User } from '../../account/User';
import { useFound } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { RoundedButton } from '../../kit/RoundedButton';
import { onEvent } from '../../platform/analytics';
import { MatchLiveStreamController } from './MatchLiveStreamController';

/** Lets users who are logged in choose a live video of the match. */
export function VideoButton({ event }: { event?: string }) {
  const live = useFound(MatchLiveStreamController);
  const choose = async () => {
    onEvent('bsxq_dhzb');
    await live.changeLive();
  };
  return (
    <RoundedButton
      className="h-20 w-78 shrink-0 gap-2 bg-white/25 text-12 text-white"
      onTap={() => {
        // Reported for each tap, even if the login is then given up; the event in the callback
        // counts only choices that really begin.
        if (event) onEvent(event);
        void User.needLogin(choose);
      }}
    >
      <AssetImage name="match_play.png" width={12} height={12} />
      视频直播
    </RoundedButton>
  );
}
