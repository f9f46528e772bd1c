export type Connection = 'wifi' | 'mobile' | 'none' | 'other';

interface NetworkInformation extends EventTarget {
  readonly type?: string;
}

const information = () => (navigator as { connection?: NetworkInformation }).connection;

/** The device's connection. */
export const network = {
  get connection(): Connection {
    if (!navigator.onLine) return 'none';
    const type = information()?.type;
    return type === 'wifi' ? 'wifi' : type === 'cellular' ? 'mobile' : 'other';
  },

  onChange(callback: (connection: Connection) => void, signal?: AbortSignal) {
    let known = network.connection;
    // The browser also tells when the line gets faster or slower, and tells of a new connection twice.
    const listener = () => {
      const { connection } = network;
      if (connection === known) return;
      known = connection;
      callback(connection);
    };
    const options = signal ? { signal } : {};
    addEventListener('online', listener, options);
    addEventListener('offline', listener, options);
    information()?.addEventListener?.('change', listener, options);
  },
};
