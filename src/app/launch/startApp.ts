import config from 'virtual:app-config';
import { container } from '../../core/Container';
import { formatedString } from '../../core/DateFormatUtils';
import { log } from '../../core/log';
import { pages } from '../../core/pages';
import { ToastUtils } from '../../core/ToastUtils';
import { deviceStorage } from '../../platform/deviceStorage';
import { preferences } from '../../platform/preferences';
import { AppConfig } from '../../resources/AppConfig';
import { AppResourceService } from '../../resources/AppResourceService';
import { ApiClient } from '../../server/ApiClient';
import { CommonHeader } from '../../server/CommonHeader';
import { baseUrl } from '../../server/LocalStore';
import { RequestCipher } from '../../server/RequestCipher';
import { ErrorInfoEntity } from '../errorLog/ErrorInfoEntity';
import { errorLog, keepError } from '../errorLog/errorLog';
import { place } from '../navigation/place';
import { awaitStep } from './awaitStep';

/** Prepares, one after the other, what the first screen and the first call need. A step that fails costs only itself. */
export async function startApp() {
  AppConfig.current = AppConfig.fromJson(config);
  preferences.open(await deviceStorage());
  errorLog.showErrorToast = false;
  if (AppConfig.current.isDebug) ApiClient.baseUrl = baseUrl();
  await CommonHeader.preInit(AppConfig.current.channel);
  await awaitStep(RequestCipher.init());
  const limit = AppConfig.current.getLimit();
  const resources = container.put('AppResourceService', () => new AppResourceService());
  await awaitStep(Promise.all([limit, resources.getAppLaunchConfig()]));
}

/** Keeps uncaught errors in the log of the test channel. */
export function handleUncaughtError(error: unknown, stack: string) {
  try {
    if (pages.previous === '/' || AppConfig.current.channel !== 'c88888') return;
    if (errorLog.showErrorToast) ToastUtils.showDismiss(String(error));
    keepError(
      new ErrorInfoEntity({ time: formatedString(new Date()), stack, exception: String(error), path: place.homeRoute }),
    );
  } catch (failure) {
    log('error handler', failure);
  }
}
