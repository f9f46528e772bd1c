import { OneTapLoginService } from '../account/OneTapLoginService';
import { SocialSdkService } from '../account/SocialSdkService';
import { logins } from '../account/User';
import { container } from '../core/Container';
import { LeagueCacheService } from '../matches/LeagueCacheService';
import { MatchSettingsService } from '../matches/settings/MatchSettingsService';
import { AppResourceService } from '../resources/AppResourceService';
import { PushService } from './PushService';

/** Registers the services that live as long as the app, and what a login asks of them. */
export function initService() {
  container.put('LeagueCacheService', () => new LeagueCacheService());
  container.put('AppResourceService', () => new AppResourceService());
  container.put('OneTapLoginService', () => new OneTapLoginService());
  container.put('PushService', () => new PushService());
  container.put('SocialSdkService', () => new SocialSdkService());
  container.put('MatchSettingsService', () => new MatchSettingsService());

  logins.ask = () => container.find('OneTapLoginService').login();
  logins.onLogin = () => {
    void container.find('MatchSettingsService').loadConfig();
    void container.find('AppResourceService').getAppLoginConfig();
  };
}
