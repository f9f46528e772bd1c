import { container } from '../../core/Container';
import { sounds } from '../../platform/sounds';
import { ZqConfig } from './ZqConfig';

/** The sounds of the alerts. Nobody waits for them. */
export const MatchTipSound = {
  play: (name: string) => void sounds.play(`assets/sound/${name}.mp3`),

  playSoccerGoal(home: boolean) {
    MatchTipSound.play(container.find('MatchSettingsService').soundAssets[MatchTipSound.indexOfGoal(home)]!);
  },

  playRedCard: () => MatchTipSound.play('shao_zi'),

  playBasketGoal: () => MatchTipSound.play('qiu_chang'),

  /** The place of a goal's sound in the list. A stored one that doesn't exist gives way to the side's default. */
  indexOfGoal(home: boolean) {
    const { soundAssets, zqConfig } = container.find('MatchSettingsService');
    const soundOf = (config: ZqConfig) => (home ? config.homeGoalSound : config.awayGoalSound);
    return soundOf(zqConfig) in soundAssets ? soundOf(zqConfig) : soundOf(new ZqConfig());
  },
};
