import { phone } from './phone';

interface Download {
  /** An https address. */
  url: string;
  /** Whether the phone shows the progress in a notification. */
  notify: boolean;
}

/** Brings new versions of the app onto the phone. A browser has nothing to install. */
export const installer = {
  available: !!phone,

  /** Gives the path of the package. */
  download: async (download: Download): Promise<string> => phone?.download({ ...download }) ?? unavailable(),

  /** Starts the installation. Fails unless the package bears the app's own id and signature. */
  install: async (path: string) => void (await (phone?.install({ path }) ?? unavailable())),

  remove: async (path: string) => void (await (phone?.remove({ path }) ?? unavailable())),
};

const unavailable = (): never => {
  throw new Error('nothing can be installed here');
};
