import { FootballMatch } from '../match/FootballMatch.ts';
import { teamOf } from '../match/squads.ts';
import { findMatch } from '../plans/matches.ts';
import { goods } from '../points/goods.ts';
import { Random } from '../world/Random.ts';
import type { World } from '../world/World.ts';
import { avatar } from './avatar.ts';
import { badge } from './badge.ts';
import { banner } from './banner.ts';
import { clubColor, crest } from './crest.ts';
import { example } from './example.ts';
import { launch } from './launch.ts';
import { meeting } from './meeting.ts';
import { gift, popup } from './offers.ts';
import { isPhoto, photos } from './photos.ts';
import { guide, poster } from './poster.ts';
import { scenes } from './scenes.ts';
import { sign } from './sign.ts';
import { ball, basketball as basketballDrawing } from './svg.ts';
import { voucher } from './voucher.ts';

/** Draws the picture at a path such as "/pictures/crest/10105.svg", if there is one. */
export function draw(path: string, world: World) {
  const { seed, football, basketball } = world;
  const [, kind = '', name = ''] = /^\/pictures\/(\w+)(?:\/(\w+))?\.svg$/.exec(path) ?? [];
  const id = Number(name);
  const random = new Random(seed, id || 0);
  const leagues = [...football.leagues, ...basketball.leagues];

  const findTeam = (id: number) => football.findTeam(id) ?? basketball.findTeam(id);

  if (isPhoto(kind)) {
    const match = findMatch(world, id);
    return match && photos[kind](match.fixture, match instanceof FootballMatch);
  }
  if (Object.hasOwn(scenes, kind)) return scenes[kind as keyof typeof scenes];
  switch (kind) {
    case 'launch':
      return launch(random);
    case 'avatar':
      return avatar(random);
    case 'player': {
      const team = findTeam(teamOf(id));
      if (!team) return undefined;
      return avatar(random, {
        shirt: clubColor(new Random(seed, team.id)),
        isWoman: /^女/.test(team.traits.suffix ?? ''),
      });
    }
    case 'banner':
      return banner(random, ball);
    case 'basketballBanner':
      return banner(random, basketballDrawing);
    case 'poster':
      return poster(name);
    case 'guide':
      return guide(name);
    case 'sign':
      return sign(name);
    case 'roomySign':
      return sign(name, 31);
    case 'voucher': {
      const item = goods.find(item => item.id === id);
      return item && voucher(item.gold, item.kind.name, item.kind.sign);
    }
    case 'example':
      return example(world, id);
    case 'popup':
      return popup;
    case 'gift':
      return gift;
    case 'league': {
      const league = leagues.find(league => league.id === id);
      return league && badge(league);
    }
    case 'meeting': {
      const match = findMatch(world, id);
      return match && meeting(match.fixture);
    }
    case 'room': {
      const [matchId, host] = name.split('_').map(Number);
      const match = findMatch(world, matchId!);
      return match && meeting(match.fixture, { host: new Random(seed, host!) });
    }
    case 'nextMatch': {
      const now = world.now();
      const matches = football.current(now).filter(({ fixture }) => fixture.league.level === 'first');
      const match = matches.find(match => !match.hasBegun(now)) ?? matches[0];
      return match && meeting(match.fixture, { format: 'slide' });
    }
    case 'crest': {
      const team = findTeam(id);
      return team && crest(team, random);
    }
  }
}
