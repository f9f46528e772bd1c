interface Download {
  /** An https address. */
  url: string;
  /** Whether the phone shows the progress in a notification. */
  notify: boolean;
}

/** Brings new versions of the app onto the phone. A browser has nothing to install. */
export const installer = {
  available: false,

  /** Gives the path of the package. */
  download: async (_download: Download): Promise<string> => unavailable(),

  /** Starts the installation. Fails unless the package bears the app's own id and signature. */
  install: async (_path: string): Promise<void> => unavailable(),

  remove: async (_path: string): Promise<void> => unavailable(),
};

const unavailable = (): never => {
  throw new Error('nothing can be installed here');
};
