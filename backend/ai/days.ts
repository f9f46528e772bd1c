import { signAddress } from '../pictures/addresses.ts';
import type { Answers, Call } from '../world/Call.ts';
import { dayOf, readDay, startOf, writeTime } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import type { Piece } from './access.ts';
import { combosOf } from './Combo.ts';
import { combo, type Model, models, planCounts } from './models.ts';
import { picksOf } from './picks.ts';
import { pieceRow } from './pieceRow.ts';

const days = { before: 5, after: 1 };

/** What a model says about the matches of a day. */
export const piecesOf = (world: World, model: Model, day: number): readonly Piece[] =>
  model.type === combo ? combosOf(world, day) : picksOf(world, model, day);

/** Whether everything on a day that is over has come true. */
function isAllHit(world: World, model: Model, day: number, now: number) {
  if (model.type === planCounts || startOf(day + 1) > now) return false;
  const pieces = piecesOf(world, model, day);
  return pieces.length > 0 && pieces.every(piece => now >= piece.end && piece.isHit);
}

/** What the page of a model lists. Of a past day that for upsets only tells those that it has caught. */
function listed(model: Model, day: number, { world, now }: Call) {
  const pieces = piecesOf(world, model, day);
  const tellsCaught = model.code === 'bl' && startOf(day + 1) <= now;
  return tellsCaught ? pieces.filter(piece => now < piece.end || piece.isHit) : pieces;
}

/** A day of a model's page. Without a date it is today. */
function dayPage(model: Model, date: string, call: Call) {
  const { world, now } = call;
  const today = dayOf(now);
  const chosen = readDay(date) ?? today;
  const pieces = listed(model, chosen, call);
  return {
    name: model.name,
    info: model.info,
    logo: signAddress(model.sign),
    leftText: `共${pieces.length}场`,
    rightText: null,
    dayList: Array.from({ length: days.before + 1 + days.after }, (_, i) => {
      const day = today - days.before + i;
      return {
        day: writeTime(startOf(day)).slice(0, 10),
        selected: day === chosen,
        allHit: isAllHit(world, model, day, now),
      };
    }),
    [model.type === combo ? 'detailItems' : 'matchList']: pieces.map(piece => pieceRow(piece, call)),
  };
}

export const aiDays: Answers = Object.fromEntries(
  models.map(model => [
    `/ai/app/${model.code}List${model.code === 'bl' ? 'WithDay' : ''}`,
    (params, call) => dayPage(model, params.text('date'), call),
  ]),
);
