import { DateFormatUtils } from '../core/DateFormatUtils';
import { log } from '../core/log';
import { analytics } from '../platform/analytics';

const positions: Record<string, string> = {
  C: '中锋',
  SF: '小前锋',
  PF: '大前锋',
  SG: '得分后卫',
  PG: '组织后卫',
  F: '前锋',
  G: '后卫',
};

export const Utils = {
  getImgPath: (name: string) => `assets/image/${name}`,
  getSoundPath: (name: string) => `assets/sound/${name}.mp3`,
  getFilePath: (name: string) => `assets/file/${name}`,

  /** What the action gives, or null when it fails. */
  async tryOrNullf<T>(action: () => Promise<T>) {
    try {
      return await action();
    } catch (error) {
      log(String(error));
      return null;
    }
  },

  onEvent(id: string, params: Readonly<Record<string, unknown>> = { [id]: id }) {
    analytics.event(id, params);
  },

  numLimit: (count: number) => (count > 99 ? '99+' : String(count)),

  zanNum: (count: number) => (count < 10000 ? String(count) : `${Math.floor(count / 10000)}万+`),

  /** How long ago a time was. A device whose clock is behind the server's reads it as just now. */
  formatTime(time: number) {
    const seconds = Math.max(0, Math.floor((Date.now() - time) / 1000));
    if (seconds < 60) return `${seconds}秒前`;
    if (seconds < 3600) return `${Math.floor(seconds / 60)}分钟前`;
    if (seconds < 86400) return `${Math.floor(seconds / 3600)}小时前`;
    if (seconds < 3 * 86400) return `${Math.floor(seconds / 86400)}天前`;
    return DateFormatUtils.formatTimeStamp(time);
  },

  isSoccerMatchBegin: (status: string | null) => /^[2-6]$/.test(status ?? ''),

  bbPositionName: (code: string | null) => positions[code ?? ''] ?? '',

  /** A throw-away identifier, not a secret. */
  getRandomString() {
    const alphabet = 'AaBbCcDdEeFfGgHhIiJjKkLlMmNnOoPpQqRrSsTtUuVvWwXxYyZz1234567890';
    return Array.from({ length: 20 }, () => alphabet[Math.floor(Math.random() * alphabet.length)]).join('');
  },
};
