import { teamOf } from '../match/squads.ts';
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
import { poster } from './poster.ts';
import { ball, basketball as basketballDrawing } from './svg.ts';
import { token } from './token.ts';
import { upright } from './upright.ts';
import { voucher } from './voucher.ts';

/** Draws the picture at a path such as "/pictures/crest/10105.svg", if there is one. */
export function draw(path: string, world: World) {
  const { seed, football, basketball } = world;
  const [, kind, number] = /^\/pictures\/(\w+)(?:\/(\d+))?\.svg$/.exec(path) ?? [];
  const id = Number(number);
  const random = new Random(seed, id || 0);
  const leagues = [...football.leagues, ...basketball.leagues];

  const findTeam = (id: number) => football.findTeam(id) ?? basketball.findTeam(id);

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
      return poster(id);
    case 'token':
      return token(id);
    case 'roomyToken':
      return token(id, 31);
    case 'voucher':
      return voucher(id);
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
      const [soccer, other] = [football.find(id)?.fixture, basketball.find(id)?.fixture];
      // In basketball the guests are named first.
      if (soccer) return meeting(soccer, [soccer.home, soccer.away]);
      return other && meeting(other, [other.away, other.home]);
    }
    case 'upright': {
      const [soccer, other] = [football.find(id)?.fixture, basketball.find(id)?.fixture];
      return soccer ? upright(soccer, '#2e8b4a') : other && upright(other, '#c58a4e');
    }
    case 'crest': {
      const team = findTeam(id);
      return team && crest(team, random);
    }
  }
}
