import { container } from '../../core/Container';
import { AppResourceService } from './AppResourceService';
import { LeagueCacheService } from './LeagueCacheService';
import { MatchSettingsService } from './MatchSettingsService';
import { OneTapLoginService } from './OneTapLoginService';
import { PushService } from './PushService';
import { SocialSdkService } from './SocialSdkService';

/** Registers the services that live as long as the app. */
export function initService() {
  container.put('LeagueCacheService', () => new LeagueCacheService());
  container.put('AppResourceService', () => new AppResourceService());
  container.put('OneTapLoginService', () => new OneTapLoginService());
  container.put('PushService', () => new PushService());
  container.put('SocialSdkService', () => new SocialSdkService());
  container.put('MatchSettingsService', () => new MatchSettingsService());
}
