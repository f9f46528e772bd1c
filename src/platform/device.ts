import { phone } from './phone';

/** What the device tells of itself. A browser knows little: the empty text stands for what it doesn't. */
export const device = {
  /** The id of the device, the same for every app. */
  id: async () => (await phone?.about())?.id ?? '',
  /** The app's name, version and build as the device knows them. */
  appName: async () => 'Morvane',
  version: async () => __VERSION__,
  build: async () => String((await phone?.getBuild()) ?? ''),
  model: async () =>
    (await phone?.about())?.model ?? /Android [^;]*; ([^;)]+)/.exec(navigator.userAgent)?.[1] ?? navigator.platform,
  /** The Android release; 0 on any other system. */
  release: async () =>
    Number.parseInt((await phone?.about())?.release ?? /Android (\d+)/.exec(navigator.userAgent)?.[1] ?? '0', 10) || 0,
  isHarmony: async () => (await phone?.about())?.isHarmony ?? /HarmonyOS/.test(navigator.userAgent),
  /** Opens the app's page in the system settings, and tells whether it could. */
  openSettings: async () => (await phone?.openSettings()) ?? false,
  fingerprint: async () => (await phone?.about())?.fingerprint ?? navigator.userAgent,
  /** Only a service of others knows the next two on a phone of today. */
  imei: async () => '',
  advertisingId: async () => '',
};
