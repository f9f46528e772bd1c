import { useEffect, useState } from 'react';
import { device } from '../../platform/device';

/** What the device knows of the app; nothing until it has answered. */
export function useAppInfo() {
  const [info, setInfo] = useState({ name: '', version: '', build: '' });
  useEffect(() => {
    void Promise.all([device.appName(), device.version(), device.build()]).then(([name, version, build]) =>
      setInfo({ name, version, build }),
    );
  }, []);
  return info;
}
