/*
 * Confirms a purchase of coins in the frame that PaySheet also uses. It moves no money itself:
 * confirming logs an event and closes the popup with true. The large figure is payAmt, while gold
 * appears in the note.
 */
import { pages } from '../../core/pages';
import { onEvent } from '../../platform/analytics';
import { writeCoins } from '../coins';
import { PayFrame } from './PayFrame';
import { AlipayRow } from './PayTypeSheet';

export const RechargeSheet = {
  /** Asks the user to pay for coins, and gives true for a yes. */
  show: ({ gold, payAmt }: { gold: number; payAmt: number }, signal: AbortSignal) =>
    pages.popup<boolean>(
      'sheet',
      popup => (
        <PayFrame
          title="确认充值"
          amount={payAmt}
          note={<span className="text-brand">合计充值{writeCoins(gold)}</span>}
          onConfirm={() => {
            onEvent('vxzf');
            popup.close(true);
          }}
        >
          <AlipayRow />
        </PayFrame>
      ),
      { signal },
    ),
};
