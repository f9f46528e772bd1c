import { findMatch } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import type { Answers } from '../world/Call.ts';
import { dayOf } from '../world/calendar.ts';
import type { World } from '../world/World.ts';
import type { Piece } from './access.ts';
import { combosOf } from './Combo.ts';
import { combo, type Model, models } from './models.ts';
import { pickOn } from './picks.ts';
import { pieceRow } from './pieceRow.ts';

/** What a model says about a match, alone or together with others. */
const pieceOn = (world: World, model: Model, match: Match): Piece | undefined =>
  model.type === combo
    ? combosOf(world, dayOf(match.fixture.kickOff)).find(({ picks }) => picks.some(pick => pick.match === match))
    : pickOn(world, model, match);

/** Whether any model says something about a match. */
export const hasPieces = (world: World, match: Match) => models.some(model => pieceOn(world, model, match));

export const matchPieces: Answers = {
  '/ai/app/matchAi'(params, call) {
    const match = findMatch(call.world, params.digits());
    return models.flatMap(model => {
      const piece = match && pieceOn(call.world, model, match);
      return piece ? { type: model.type, view: pieceRow(piece, call) } : [];
    });
  },
};
