/** How long something still takes, from its first unit on, such as "2小时0分钟5秒". */
export function countdown(seconds: number) {
  const parts = [
    [Math.floor(seconds / 86_400), '天'],
    [Math.floor(seconds / 3600) % 24, '小时'],
    [Math.floor(seconds / 60) % 60, '分钟'],
    [seconds % 60, '秒'],
  ] as const;
  const first = parts.findIndex(([count]) => count > 0);
  return parts.slice(Math.max(0, first)).flat().join('');
}
