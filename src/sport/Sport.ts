/** What every room has to know of a sport. */
export interface Sport {
  /** How the server numbers it … */
  id: 1 | 2;
  /** … and where it counts from 0, as the tabs of the app do. */
  index: 0 | 1;
  /** Names its ads, pictures and tabs. */
  key: 'zq' | 'lq';
  name: string;
  short: string;
  /** Stands for a logo that can't be shown. */
  placeholder: string;
  matchRoute: '/soccer/detail' | '/basket/detail';
  teamRoute: '/soccer/teamDetail' | '/basket/teamDetail';
}

export const football: Sport = {
  id: 1,
  index: 0,
  key: 'zq',
  name: '足球',
  short: '足',
  placeholder: 'zq_placeholder.png',
  matchRoute: '/soccer/detail',
  teamRoute: '/soccer/teamDetail',
};

export const basketball: Sport = {
  id: 2,
  index: 1,
  key: 'lq',
  name: '篮球',
  short: '篮',
  placeholder: 'lq_placeholder.png',
  matchRoute: '/basket/detail',
  teamRoute: '/basket/teamDetail',
};

export const sports: readonly Sport[] = [football, basketball];

/** The sport of this number: what isn't football is basketball. */
export const sportOf = (sportsId: number | null | undefined) => (sportsId === football.id ? football : basketball);
