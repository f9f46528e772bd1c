import { briefOf } from '../plans/matches.ts';
import type { Call } from '../world/Call.ts';
import { lockOf, type Piece } from './access.ts';
import { Combo } from './Combo.ts';
import { planCounts } from './models.ts';
import type { Pick } from './picks.ts';
import { planCountsOf } from './planCounts.ts';

/** A piece as lists and orders show it. The suggestions of a locked one stay with the server. */
export const pieceRow = (piece: Piece, call: Call) =>
  piece instanceof Combo ? comboRow(piece, call) : pickRow(piece, call);

function pickRow(pick: Pick, call: Call) {
  const { match, verdict, id, model } = pick;
  const lock = lockOf(pick, call);
  const isCount = model.type === planCounts;
  // Now and then the counts are there for everybody.
  const isPublic = isCount && match.fixture.number % 5 === 0;
  const content = isPublic ? '限时公开' : (verdict.content ?? null);
  return {
    ...matchRow(pick, call),
    ...lock,
    aiMatchId: id,
    aiIndex: verdict.index ?? null,
    aiIndexName: verdict.indexName ?? null,
    level: verdict.level ?? null,
    aiResult: call.now >= pick.end && pick.isHit ? '中' : null,
    aiOption: lock.isOpen && !isCount ? optionsOf(pick, call) : null,
    content: lock.isOpen || isPublic ? content : null,
    ...(isCount && (lock.isOpen || isPublic)
      ? planCountsOf(call.world, match, call.now)
      : isCount && { planTotal: planCountsOf(call.world, match, call.now).planTotal }),
  };
}

/** By how many hits a combo is settled. */
const settled = [1, 2, 3];

function comboRow(combo: Combo, call: Call) {
  const lock = lockOf(combo, call);
  const isOver = call.now >= combo.end;
  const { profit, picks, id } = combo;
  return {
    ...lock,
    aiId: id,
    title: `2串1 第${(Math.floor(id / 10) % 10) + 1}组`,
    profit: `${Math.round(profit * 100)}%`,
    hit: isOver ? settled[combo.hits]! : 0,
    level: profit < 2 ? 5 : profit < 2.6 ? 4 : 3,
    levelCont: profit < 2 ? '信心十足' : '信心较高',
    matchList: picks.map(pick => ({
      ...matchRow(pick, call),
      aiOption: lock.isOpen ? optionsOf(pick, call) : null,
    })),
  };
}

const optionsOf = (pick: Pick, { now }: Call) =>
  pick.options.map(option => ({ ...option, hit: option.hit && now >= pick.end }));

/** Who plays whom, with the numbers of the lotteries that the match is part of. */
function matchRow({ match }: Pick, { now }: Call) {
  const { dcMatchNo, sfcMatchNo, jcMatchNo } = match.row(now);
  return { ...briefOf(match, now), matchNo: jcMatchNo ?? dcMatchNo, jcMatchNo, dcMatchNo, sfcMatchNo };
}
