/** Where the nations lie. Basketball knows fewer parts of the world, by number. */
const areas = [
  { name: '亚洲', regionId: 4, nations: '中国,里奇亚,坎布罗和维斯群岛,伊索兰' },
  { name: '欧洲', regionId: 2, nations: '诺登兰,维斯马,卡尔尼亚,哈根堡,格伦迪,艾森海姆,莱特兰,波尔塔,贝尔戈' },
  { name: '南美洲', regionId: 3, nations: '费兰群岛,萨沃尼亚,达尔梅' },
  { name: '中北美洲', regionId: 3, nations: '托伦西亚,洛维亚,马尔诺' },
  { name: '大洋洲', regionId: 4, nations: '奥斯维恩,布伦西亚' },
  { name: '非洲', regionId: 6, nations: '林德兰,斯托利亚,科尔维亚' },
] as const;

/** The part of the world of a national team, whose name may go on after that of its nation. */
export const areaOfNation = (name: string) =>
  areas.find(({ nations }) => nations.split(',').some(nation => name.startsWith(nation)))!;
