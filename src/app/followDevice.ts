import { User } from '../account/User';
import { container } from '../core/Container';
import { log } from '../core/log';
import { refreshed } from '../kit/list/refreshed';
import { lifecycle } from '../platform/lifecycle';
import { network } from '../platform/network';
import { AppConfig } from '../resources/AppConfig';
import { FeatureSwitches } from '../resources/FeatureSwitches';
import { outdateResources } from '../resources/resourceList';
import { CommonHeader } from '../server/CommonHeader';
import { WsHub } from '../server/WsHub';
import { consent } from './launch/consent';

/** Follows the connection and the comings and goings of the app for as long as it runs. */
export function followDevice() {
  CommonHeader.setNetworkInfo(network.connection);
  network.onChange(connection => {
    log('connectivity', connection);
    CommonHeader.setNetworkInfo(connection);
    if (connection === 'none' || !consent.agreePrivacy) return;
    catchUp();
    // It also sends the changes that waited for a connection.
    void container.find('MatchSettingsService').loadConfig();
  });

  // Four ended connections are the last of their life: who stays in the app would hear of no goal any more.
  setInterval(() => lifecycle.visible && consent.agreePrivacy && WsHub.reconnect(), 5 * 60_000);

  // Whoever tries again finds all that belongs to the page, also what the switches show. The simple mode does without.
  refreshed.listen(() => void (consent.agreePrivacy && FeatureSwitches.init()));

  lifecycle.onChange(state => {
    log(`------${state}`);
    if (state === 'inactive') container.find('MatchSettingsService').saveConfigToLocal();
    else if (consent.agreePrivacy) {
      outdateResources();
      catchUp();
    }
  });
}

/** Loads what the start could not, and brings the user and the live events up to date. */
function catchUp() {
  const resources = container.find('AppResourceService');
  resources.getResource();
  void resources.getAppStartConfig();
  void FeatureSwitches.init();
  void AppConfig.current.getLimit();
  void container.find('MatchSettingsService').getOddsCompany();
  void User.fetchUserInfo();
}
