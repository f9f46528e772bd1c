import { hasValue } from '../../core/text';
import { wholePercent } from '../../core/wholePercent';
import type { ZqPlayerTechnicEntity } from './ZqPlayerTechnicEntity';

type Item = readonly [label: string, value: string];

/** Who the player is. Where his age is not known, neither are number, height and weight. */
export function profileOf({ positionCn, number, age, height, weight }: ZqPlayerTechnicEntity) {
  const facts: [label: string, value: string | null, unit: string][] = [
    ['位置', positionCn, ''],
    ['号码', number, '号'],
    ['年龄', age, '岁'],
    ['身高', height, 'cm'],
    ['体重', weight, 'kg'],
  ];
  return facts.flatMap(([label, value, unit], i): Item[] =>
    hasValue(value) && (i === 0 || age !== '0') ? [[label, `${value}${unit}`]] : [],
  );
}

/** His figures under their titles; the first group has none. */
export function figuresOf(
  player: ZqPlayerTechnicEntity,
): readonly (readonly [title: string, items: readonly Item[]])[] {
  const write = (value: string | number | null) => value ?? '-';
  const one = (label: string, value: string | number | null): Item => [label, String(write(value))];
  const two = (label: string, value: number | null, part: number | null): Item => [
    label,
    `${write(value)}(${write(part)})`,
  ];
  const { playingTime, passRate } = player;
  return [
    [
      '',
      [
        one('进球(点球)', player.goalsPenalty),
        one('助攻', player.assist),
        one('首发/替补', player.isFirstTeam ? '首发' : '替补'),
        one('上场时间', playingTime === null || playingTime === '-' ? null : `${playingTime}'`),
      ],
    ],
    ...(player.positionCn === '守门员' ? [['门将', [one('扑点', player.penaltySave)]] as const] : []),
    [
      '进攻',
      [
        two('射门(射正)', player.shots, player.shotsTarget),
        one('击中门框', player.shotOnPost),
        one('被犯规', player.wasFouled),
        one('越位', player.offsides),
      ],
    ],
    [
      '传球',
      [
        two('传球(成功)', player.totalPass, player.accuratePass),
        one('传球成功率', passRate === null ? null : `${wholePercent(passRate)}%`),
        one('关键传球', player.keyPass),
        two('横传(精确)', player.crossNum, player.crossWon),
        two('长传(精确)', player.longBall, player.longBallWon),
        two('直塞(精确)', player.throughBall, player.throughBallWon),
      ],
    ],
    [
      '防守',
      [
        one('抢断', player.tackles),
        two('解围(有效)', player.clearances, player.clearanceWon),
        one('拦截', player.interception),
        one('封堵', player.shotsBlocked),
        one('造成越位', player.offsidesProvoked),
      ],
    ],
    ['纪律', [one('犯规', player.fouls), one('黄牌', player.yellow), one('红牌', player.red)]],
    [
      '其他',
      [
        one('争顶成功', player.aerialWon),
        one('带球摆脱', player.dribblesWon),
        one('失去球权', player.dispossessed),
        one('身体接触', player.touches),
        one('失误', player.turnover),
        one('失误丢球', player.errorLeadToGoal),
      ],
    ],
  ];
}
