import { User } from '../../account/User';
import { container } from '../../core/Container';
import { log } from '../../core/log';
import { pages } from '../../core/pages';
import { alertModes } from '../../matches/settings/changeSettings';
import { MatchTipSound } from '../../matches/settings/MatchTipSound';
import { display } from '../../platform/display';
import { haptics } from '../../platform/haptics';
import { place } from '../navigation/place';
import type { MatchTipEntity, WsEventEntity } from './WsEventEntity';

const isOfSport = ({ eventType }: WsEventEntity, sport: number) => Math.floor((eventType ?? 0) / 100) === sport;

/** Which live events show as alerts. */
export const MatchTipRules = {
  isSoccer: (event: WsEventEntity) => isOfSport(event, 82),
  isBasketball: (event: WsEventEntity) => isOfSport(event, 81),

  /** Whether the match tab is what the user sees. */
  isInMatchList: () => place.homeRoute === '/match',

  /** Whether what is on show wants no alert over it. */
  isSilent: () =>
    pages.routes[place.route]?.alerts === false ||
    pages.topPage?.alerts === false ||
    pages.openPages.some(({ kind, alerts }) => kind !== 'page' && !alerts) ||
    display.isLandscape(),

  /** Whether an event may show now. One that does also sounds and vibrates as the user has set it. */
  doNotify(event: WsEventEntity) {
    try {
      return !!event.data && !MatchTipRules.isSilent() && notify(event.eventType, event.data);
    } catch (error) {
      log('match tip', error);
      return false;
    }
  },
};

function notify(eventType: number | null, data: MatchTipEntity) {
  const alert = alertOf(eventType, data);
  if (!alert) return true;
  const { config, modes } = alert;
  if (config.tipScope === 0 && !alert.isFollowed) return false;
  if (config.popupScope === 0 && !MatchTipRules.isInMatchList()) return false;
  if (!modes.includes(alertModes.popup)) return false;
  if (modes.includes(alertModes.sound)) alert.sound();
  if (modes.includes(alertModes.vibration)) haptics.vibrate();
  return true;
}

/** What the user has set for an event; nothing for kinds without settings. */
function alertOf(eventType: number | null, { matchVtlId, highLight }: MatchTipEntity) {
  const { zqConfig, lqConfig } = container.find('MatchSettingsService');
  const football = { config: zqConfig, isFollowed: User.isFollow(matchVtlId) };
  switch (eventType) {
    case 8101:
      return {
        config: lqConfig,
        isFollowed: User.isFollow(matchVtlId, User.basketballFocuses),
        modes: lqConfig.resultTipModes,
        sound: MatchTipSound.playBasketGoal,
      };
    case 8201:
      return {
        ...football,
        modes: zqConfig.goalTipModes,
        sound: () => MatchTipSound.playSoccerGoal(highLight === 0),
      };
    case 8202:
      return { ...football, modes: zqConfig.redCardTipModes, sound: MatchTipSound.playRedCard };
    default:
      return null;
  }
}
