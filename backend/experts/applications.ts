import type { Account } from '../account/Accounts.ts';
import { type Answers, type Call, type Params, Refusal, refuse } from '../world/Call.ts';
import { hour, writeTime } from '../world/calendar.ts';
import { kept } from '../world/kept.ts';
import { expertsOf } from './Experts.ts';

/** What somebody has filed to become an expert. */
interface Application {
  time: number;
  /** As the form has sent it. */
  fields: Readonly<Record<string, string | number | null>>;
}

/** What a user has filed, the latest last. */
const filedBy = kept((_: Account): Application[] => []);

/** How the reviewers answer, by the hours that have passed. */
const [late, end] = [24, 48];

/** 0 at first, 3 when it takes longer, and in the end 1 or 2: no two experts bear one name. */
function reviewOf({ time, fields }: Application, { now, world }: Call) {
  const hours = (now - time) / hour;
  if (hours < late) return 0;
  if (hours < end) return 3;
  return expertsOf(world).all.some(({ name }) => name === fields.name) ? 2 : 1;
}

function applicationOf(me: Account, call: Call) {
  const application = filedBy(me).at(-1);
  if (!application) throw new Refusal(404, '没有申请记录');
  const { time, fields } = application;
  return { ...fields, userId: me.id, createTime: writeTime(time), status: reviewOf(application, call) };
}

const texts = ['idCard', 'idCard1', 'idCard2', 'info', 'logo', 'name', 'otherPhoto', 'realName', 'wechat'];

function readFields(params: Params) {
  const fields = Object.fromEntries(texts.map(key => [key, params.text(key)]));
  if (!Object.values(fields).every(Boolean)) refuse('请填写完整资料');
  if (!/^\d{17}[\dX]$/i.test(fields.idCard!)) refuse('身份证号有误');
  return { ...fields, type: params.integer('type') };
}

/** Users who want to become experts, and what comes of it. */
export const applications: Answers = {
  '/plan/app-expert-do/applyInfo': (_, call) => applicationOf(call.me, call),

  '/plan/app-expert-do/apply'(params, call) {
    filedBy(call.me).push({ time: call.now, fields: readFields(params) });
    return applicationOf(call.me, call);
  },
};
