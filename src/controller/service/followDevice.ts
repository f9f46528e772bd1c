import { container } from '../../core/Container';
import { log } from '../../core/log';
import { LocalStore } from '../../entity/LocalStore';
import { lifecycle } from '../../platform/lifecycle';
import { network } from '../../platform/network';
import { CommonHeader } from '../../server/http/CommonHeader';
import { AppConfig } from './AppConfig';
import { FeatureSwitches } from './FeatureSwitches';
import { User } from './User';

/** Follows the connection and the comings and goings of the app for as long as it runs. */
export function followDevice() {
  CommonHeader.setNetworkInfo(network.connection);
  network.onChange(connection => {
    log('connectivity', connection);
    CommonHeader.setNetworkInfo(connection);
    if (connection !== 'none' && LocalStore.agreePrivacy) loadMissing();
  });

  lifecycle.onChange(state => {
    log(`------${state}`);
    if (state === 'inactive') container.find('MatchSettingsService').saveConfigToLocal();
    // It connects to the live events, too, which are no part of the simple mode.
    else if (LocalStore.agreePrivacy) void User.fetchUserInfo();
  });
}

/** Loads what the start could not. */
function loadMissing() {
  const resources = container.find('AppResourceService');
  resources.getResource();
  void resources.getAppStartConfig();
  void FeatureSwitches.init();
  void AppConfig.current.getLimit();
}
