import { beforeEach, expect, test, vi } from 'vitest';
import { answerInProcess } from '../../../backend/inProcess';
import { Page } from '../../core/Page';
import { footballDetail } from '../detail/footballDetail';
import { MatchDetailController } from '../detail/MatchDetailController';
import { ZqLineupController } from './ZqLineupController';

const [previous, current] = [0, 1];
const homeLineup = [{ playerId: '100' }];
const hidden = { homeLineup: [], prevMessage: { homeLineup } };
const out = { homeLineup, prevMessage: { homeLineup } };

let backend: ReturnType<typeof answerInProcess>;
const send = (name: string, data: unknown) =>
  backend.trouble.next(`/match/app-match-do/${name}`, { body: JSON.stringify({ c: 200, d: data }) });

async function open(status: number) {
  send('info', { baseInfo: { status } });
  const match = new Page('page', '/soccer/detail').own(new MatchDetailController(footballDetail, 1, {}));
  await match.head.look();
  const lineup = new ZqLineupController(match);
  lineup.start();
  return { match, lineup };
}

beforeEach(() => void (backend = answerInProcess()));

test('the last match shows until the lineups are out, unless the user wants to see it', async () => {
  const { lineup } = await open(1);
  const indexes = [];
  for (const answer of [hidden, out]) {
    send('lineup', answer);
    await lineup.lineups.renew();
    indexes.push(lineup.lineupIndex);
  }
  lineup.lineupChoice(previous);
  send('lineup', out);
  await lineup.lineups.renew();
  expect([...indexes, lineup.lineupIndex]).toEqual([previous, current, previous]);
});

test('the players are marked with what they did in the last minute', async () => {
  const { match, lineup } = await open(4);
  send('info', { baseInfo: { status: 7 } });
  send('event', [{ kind: 1, playerId: '100' }]);
  await match.head.renew();
  await vi.waitFor(() => expect(lineup.marks.get('100')).toEqual({ goal: 1 }));
});
