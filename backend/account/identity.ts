import { type Answers, refuse } from '../world/Call.ts';
import { expectRight, purposes } from './login.ts';
import { smsCodesOf } from './SmsCodes.ts';

/** What each of the first 17 digits of an id card counts, and the last character for each rest. */
const weights = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];
const checks = '10X98765432';

/** Whether the last character of an id card's number agrees with the others. */
function isCard(number: string) {
  if (!/^\d{17}[\dX]$/i.test(number)) return false;
  const sum = weights.reduce((sum, weight, i) => sum + weight * Number(number[i]), 0);
  return checks[sum % 11] === number[17]!.toUpperCase();
}

/** Whoever is verified has told the number once: the app never gets it back whole. */
export const maskCard = (number: string) => `${number.slice(0, 3)}***********${number.slice(-4)}`;

export const identityAnswers: Answers = {
  /** Whether the name and the number belong together; here any name goes with a number that is right. */
  '/user/app-auth/checkName'(params, { me, world }) {
    const [name, card] = [params.text('name').trim(), params.text('cardNo')];
    if (me.identity) refuse('您已完成实名认证');
    // A slip of the pen costs no code.
    if (!name || !isCard(card)) return false;
    expectRight(smsCodesOf(world).use(me.phone, purposes.verify, params.text('smsCode')));
    me.identity = { name, card: maskCard(card) };
    return true;
  },
};
