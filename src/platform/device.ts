/** What the device tells of itself. A browser knows little: the empty text stands for what it doesn't. */
export const device = {
  /** The id of the device, the same for every app. */
  id: async () => '',
  /** The app's name, version and build as the device knows them. */
  appName: async () => 'Morvane',
  version: async () => __VERSION__,
  build: async () => '',
  model: async () => /Android [^;]*; ([^;)]+)/.exec(navigator.userAgent)?.[1] ?? navigator.platform,
  /** The Android release; 0 on any other system. */
  release: async () => Number(/Android (\d+)/.exec(navigator.userAgent)?.[1] ?? 0),
  isHarmony: async () => /HarmonyOS/.test(navigator.userAgent),
  /** Opens the app's page in the system settings, and tells whether it could. */
  openSettings: async () => false,
  fingerprint: async () => navigator.userAgent,
  imei: async () => '',
  advertisingId: async () => '',
};
