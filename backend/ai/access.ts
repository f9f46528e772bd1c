import type { Account } from '../account/Accounts.ts';
import { ordersOf } from '../payments/Orders.ts';
import { isVip } from '../payments/vip.ts';
import type { Call } from '../world/Call.ts';
import type { World } from '../world/World.ts';
import { type Combo, findCombo } from './Combo.ts';
import { combo, type Model } from './models.ts';
import { findPick, type Pick } from './picks.ts';

/** What a model sells piece by piece. */
export type Piece = Pick | Combo;

export const findPiece = (world: World, model: Model, id: number): Piece | undefined =>
  model.type === combo ? findCombo(world, id) : findPick(world, model, id);

/** What opens a model, and a single piece. */
export const modelName = ({ type }: Model) => `ai ${type}`;
export const pieceName = ({ id }: Piece) => `pick ${id}`;

export const hasModel = (user: Account, model: Model, now: number) => ordersOf(user).has(modelName(model), now);

/** Members get one of several pieces for nothing. */
const isForMembers = ({ id }: Piece) => Math.floor(id / 100) % 4 === 0;

/** In coins. Nothing for what is only sold with its model. */
export function priceOf(piece: Piece, user: Account | undefined, now: number) {
  if (!piece.model.pick || now >= piece.begin) return undefined;
  return user && isVip(user, now) && isForMembers(piece) ? 0 : piece.model.pick.price;
}

/** Whether a piece is open to the caller, as all are once their result is known, and what opens it. */
export function lockOf(piece: Piece, { user, now }: Call) {
  const { model } = piece;
  const hasPaid = user && (hasModel(user, model, now) || ordersOf(user).has(pieceName(piece), now));
  const price = priceOf(piece, user, now);
  return {
    isOpen: hasPaid || now >= piece.end ? 1 : 0,
    priceId: price === undefined ? null : model.pick!.id,
    price: price === undefined ? null : price ? `${price}球币` : '会员免费',
  };
}
