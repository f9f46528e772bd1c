import { fixturesOf } from '../match/bySport.ts';
import { logoOf } from '../match/sharedFields.ts';
import { type Answers, type Call, type Params, Refusal } from '../world/Call.ts';

/** The sport and the league that a call names. */
function readLeague(params: Params, { world }: Call): [number, number] {
  const [sport, id] = [params.integer('sportsId'), params.integer('leagueId')];
  if (!fixturesOf(world, sport).leagues.some(league => league.id === id)) throw new Refusal(400, '参数错误：leagueId');
  return [sport, id];
}

const addition = 1;

/** Matches, leagues and teams that users follow. */
export const follows: Answers = {
  '/user/usr-do/matchFocusList': (params, { me }) => ({ list: me.followed.get(params.integer('type')) ?? [] }),

  '/user/usr-do/matchFocusUpdate'(params, { me }) {
    const sport = params.integer('type');
    const changed = params.integers('list');
    const kept = (me.followed.get(sport) ?? []).filter(id => !changed.includes(id));
    me.followed.set(sport, params.integer('addOrDel') === addition ? [...changed, ...kept] : kept);
    return true;
  },

  '/user/usr-league-focus-do/my'(params, { me, world }) {
    const sportsId = params.integer('id');
    const { leagues } = fixturesOf(world, sportsId);
    return me.leagues.of(sportsId).map(leagueId => ({
      leagueId,
      leagueLogo: `/pictures/league/${leagueId}.svg`,
      leagueName: leagues.find(({ id }) => id === leagueId)!.name,
      sportsId,
    }));
  },

  '/user/usr-league-focus-do/bind'(params, call) {
    call.me.leagues.add(...readLeague(params, call));
    return true;
  },

  '/user/usr-league-focus-do/unbind'(params, call) {
    call.me.leagues.remove(...readLeague(params, call));
    return true;
  },

  '/user/usr-league-focus-do/updateFocusForUserId'(params, { me }) {
    me.leagues.sort(params.integer('sportsId'), params.integers('ids'));
    return true;
  },

  '/user/usr-team-focus-do/myTeamFocusList'(params, { me, world }) {
    const sport = params.integer('id');
    const fixtures = fixturesOf(world, sport);
    return me.teams.of(sport).map(id => {
      const team = fixtures.findTeam(id)!;
      const league = fixtures.leagues.find(({ clubs }) => clubs.includes(team))!;
      return {
        focus: 1,
        id,
        leagueId: league.id,
        leagueName: league.name,
        logo: logoOf(team),
        nameChsShort: team.name,
      };
    });
  },

  '/user/usr-team-focus-do/teamFocusUpdate'(params, { me, world }) {
    const [sport, ids] = [params.integer('sportsId'), params.integers('list')];
    const change = params.integer('addOrDel');
    if (change === 3) {
      me.teams.sort(sport, ids);
      return true;
    }
    for (const id of ids) if (!fixturesOf(world, sport).findTeam(id)) throw new Refusal(400, '参数错误：list');
    for (const id of ids) change === 1 ? me.teams.add(sport, id) : me.teams.remove(sport, id);
    return true;
  },
};
