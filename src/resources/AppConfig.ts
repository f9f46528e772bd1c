import { resourceList, resourcesIn } from './resourceList';

/** The channel of this build, and what the server hides from it. */
export class AppConfig {
  static current = new AppConfig();

  channel: string | null = null;
  isDebug = false;

  /** Takes over the build's configuration, whose values are texts. Without one there is no channel and no debugging. */
  static fromJson(json: unknown) {
    const config = new AppConfig();
    const { channel, isDebug } = (json ?? {}) as Record<string, unknown>;
    if (typeof channel === 'string' && channel) config.channel = channel;
    config.isDebug = isDebug === 'true';
    return config;
  }

  /** Fetches the switches. Until they are there, everything is shown. */
  readonly getLimit = resourceList('channel_config').look;

  /** Whether a bottom tab is shown. They count from 0. */
  showsTab(index: number) {
    return this.#shows(`navigation_${index}`);
  }

  get showOdds() {
    return this.#shows('odds');
  }

  get showRelative() {
    return this.#shows('tuijian');
  }

  /** The first switch of a name counts; it hides its feature from the channels that it lists. */
  #shows(button: string) {
    const channels = resourcesIn('channel_config')
      .find(entry => entry.button === button)
      ?.content?.split(',');
    return this.channel === null || !channels?.includes(this.channel);
  }
}
