import { findMatch } from '../match/bySport.ts';
import { teamOf } from '../match/squads.ts';
import { goods } from '../points/goods.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { avatar } from './avatar.ts';
import { badge } from './badge.ts';
import { banner } from './banner.ts';
import { clubColor, crest } from './crest.ts';
import { example } from './example.ts';
import { launch } from './launch.ts';
import { type MeetingLook, meeting } from './meeting.ts';
import { gift, popup } from './offers.ts';
import { isPhoto, photos } from './photos.ts';
import { guide, poster } from './poster.ts';
import { scenes } from './scenes.ts';
import { sign } from './sign.ts';
import { ball, basketball } from './svg.ts';
import { tactics } from './tactics.ts';
import { voucher } from './voucher.ts';

interface Wish {
  world: World;
  /** What the picture belongs to, if there are several of its kind, and the same as a number. */
  name: string;
  id: number;
  random: Random;
}

const findTeam = ({ football, basketball }: World, id: number) => football.findTeam(id) ?? basketball.findTeam(id);

const meetingOf = (id: number, { world }: Wish, look?: MeetingLook) => {
  const match = findMatch(world, id);
  return match && meeting(match.fixture, look);
};

/** The pictures by their kinds. */
const kinds: Readonly<Record<string, (wish: Wish) => string | undefined>> = {
  launch: ({ random }) => launch(random),
  popup: () => popup,
  gift: () => gift,
  banner: ({ random }) => banner(random, ball),
  basketballBanner: ({ random }) => banner(random, basketball),
  poster: ({ name }) => poster(name),
  guide: ({ name }) => guide(name),
  example: ({ world, id }) => example(world, id),
  sign: ({ name }) => sign(name),
  roomySign: ({ name }) => sign(name, 31),

  voucher({ id }) {
    const item = goods.find(item => item.id === id);
    return item && voucher(item.gold, item.kind.name, item.kind.sign);
  },

  avatar: ({ random }) => avatar(random),

  player({ world, id }) {
    const team = findTeam(world, teamOf(id));
    if (!team) return undefined;
    const shirt = clubColor(new Random(world.seed, team.id));
    return avatar(new Random(world.seed, id), { shirt, isWoman: /^女/.test(team.traits.suffix ?? '') });
  },

  league({ world: { football, basketball }, id }) {
    const league = [...football.leagues, ...basketball.leagues].find(league => league.id === id);
    return league && badge(league);
  },

  crest({ world, id, random }) {
    const team = findTeam(world, id);
    return team && crest(team, random);
  },

  tactics({ world, id }) {
    const team = findTeam(world, id);
    return team && tactics(team, world.seed, world.football.findTeam(id) ? 'grass' : 'wood');
  },

  meeting: wish => meetingOf(wish.id, wish),
  video: wish => meetingOf(wish.id, wish, { isVideo: true }),

  /** Named by the match and by the picture of the host. */
  room(wish) {
    const [matchId, host] = wish.name.split('_').map(Number);
    return meetingOf(matchId!, wish, { host: new Random(wish.world.seed, host!) });
  },

  nextMatch({ world }) {
    const now = world.now();
    const matches = world.football.current(now).filter(({ fixture }) => fixture.league.level === 'first');
    const match = matches.find(match => !match.hasBegun(now)) ?? matches[0];
    return match && meeting(match.fixture, { format: 'slide' });
  },
};

/** Draws the picture at a path such as "/pictures/crest/10105.svg", if there is one. */
export function draw(path: string, world: World) {
  const [, kind = '', name = ''] = /^\/pictures\/(\w+)(?:\/(\w+))?\.svg$/.exec(path) ?? [];
  const id = Number(name);
  if (Object.hasOwn(kinds, kind)) return kinds[kind]!({ world, name, id, random: new Random(world.seed, id || 0) });
  if (Object.hasOwn(scenes, kind)) return scenes[kind as keyof typeof scenes];
  const match = isPhoto(kind) && findMatch(world, id);
  return match ? photos[kind](match.fixture) : undefined;
}
