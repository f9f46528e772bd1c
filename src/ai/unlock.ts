import { User } from '../account/User';
import { Failure } from '../core/Failure';
import { pages } from '../core/pages';
import { buy } from '../payments/buy';
import { readPrice } from '../payments/coins';
import { PayApi } from '../payments/PayApi';
import { PayScene } from '../payments/PayScene';
import type { AiPiece } from './AiComboEntity';
import type { AiPlace } from './AiPlace';

const forMembers = '会员免费';

/** Buys a piece that is sold by itself, and leads from any other to its model. A guest logs in, and may find it open. */
export async function unlock(piece: AiPiece, code: string, place: AiPlace) {
  if (piece.priceId) await buyPiece(piece, piece.priceId, place);
  else await User.needLogin(() => pages.push('/pick/ai/pay', { args: code }));
}

const buyPiece = ({ id }: AiPiece, priceId: number, place: AiPlace) =>
  buy({
    scene: PayScene.aiSingle,
    id: `${priceId}-${id}`,
    verb: '购买',
    tellsClosing: true,
    eventId: 'aixq_zfyd',
    async getOffer() {
      const piece = await place.reloadPiece(id);
      if (piece instanceof Failure) return piece;
      const isSold = piece?.priceId === priceId;
      return {
        price: !isSold ? null : piece.price === forMembers ? 0 : readPrice(piece.price),
        owned: piece?.isOpen === 1,
        whyClosed: '该选项已不单独出售',
      };
    },
    order: coupon => PayApi.aiOrder(priceId, coupon, { aiId: id }),
  });
