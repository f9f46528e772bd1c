import { log } from '../core/log';
import { device } from '../platform/device';
import { loadScript } from '../platform/loadScript';
import type { Connection } from '../platform/network';
import { LocalStore } from './LocalStore';

/** What every call tells of the app and the device. Nothing of the device is read before the user has consented. */
const headers = {
  appid: 'mrv',
  channel: '',
  version: '',
  os: '',
  osVersion: '',
  pnt: '',
  network: '',
  model: '',
  uuid: '',
  udid: '',
  idfa: '',
  imei: '',
  oaid: '',
  pushId: '',
};

export class CommonHeader {
  static toJson(): Readonly<Record<keyof typeof headers, string>> {
    return { ...headers };
  }

  static print() {
    log('header ext status =', headers);
  }

  /** The early stage, before consent. */
  static async preInit(channel: string | null) {
    headers.os = 'android';
    headers.channel = channel ?? '';
  }

  /** The full stage. What the device doesn't tell stays empty. */
  static async init() {
    await take('udid', installId);
    headers.uuid = headers.udid;
    await take('version', device.version);
    await take('model', device.model);
    await take('osVersion', device.fingerprint);
    await take('imei', device.imei);
    await take('oaid', device.advertisingId);
    CommonHeader.print();
  }

  static setNetworkInfo(connection: Connection) {
    headers.network = connection;
  }

  static set pushId(id: string) {
    headers.pushId = id;
  }
}

async function take(name: keyof typeof headers, read: () => Promise<string>) {
  try {
    headers[name] = await read();
  } catch (error) {
    log(`no ${name}`, error);
  }
}

/** The id of the device, or one of our own where it has none; the same at every later start. */
async function installId() {
  LocalStore.appUuid ||=
    (await device.id().catch(() => '')) || (await loadScript(() => import('uuid').then(({ v1 }) => v1())));
  return LocalStore.appUuid!;
}
