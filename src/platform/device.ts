/** What the device tells of itself. A browser knows little: the empty text stands for what it doesn't. */
export const device = {
  /** The id of the device, the same for every app. */
  id: async () => '',
  version: async () => __VERSION__,
  model: async () => /Android [^;]*; ([^;)]+)/.exec(navigator.userAgent)?.[1] ?? navigator.platform,
  fingerprint: async () => navigator.userAgent,
  imei: async () => '',
  advertisingId: async () => '',
};
