import type { Failure } from '../core/Failure';
import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { optional, type Type } from '../core/record';
import { ask } from '../server/ask';
import { AiMatchModelEntity } from './AiMatchModelEntity';
import { AiModuleEntity, AiOpenStateEntity } from './AiModuleEntity';
import { AiPayInfoEntity } from './AiPayInfoEntity';
import { AiBarModelEntity } from './detail/AiBarModelEntity';
import { AiLineModelEntity } from './detail/AiLineModelEntity';
import { AiRadarModelEntity } from './detail/AiRadarModelEntity';
import { AiComboListEntity, type AiDayData, AiModelDataEntity } from './model/AiModelDataEntity';
import { AiHitRateEntity, AiInfoGroupEntity } from './model/AiStatistics';

/** What the server knows of the AI models. It numbers them by their pay types. */
export const AiApi = {
  modelAll: (how: How) => ask('/ai/app/moduleList', rowsOf(AiModuleEntity), undefined, how),

  /** A day as "yyyy-MM-dd", or the one that the server chooses. */
  async getAi(date: string, code: string, how: How): Promise<AiDayData | Failure> {
    const path = `/ai/app/${code}List${code === 'bl' ? 'WithDay' : ''}`;
    const type: Type<AiDayData> = code === 'combo' ? AiComboListEntity : AiModelDataEntity;
    return (await ask(path, optional(type), { date }, how)) ?? new AiModelDataEntity();
  },

  getCheck: (payType: number, how: How) => ask('/ai/app-ai-order/open', AiOpenStateEntity, { aiType: payType }, how),

  getAiInfo: (payType: number, how: How) =>
    ask('/ai/app-stat/aiStat', rowsOf(AiInfoGroupEntity), { type: payType }, how),

  getAiRate: (payType: number, how: How) => ask('/ai/app-stat/league', rowsOf(AiHitRateEntity), { type: payType }, how),

  getLine: (matchId: number, code: string, how: How) =>
    ask(`/ai/app/${code}Detail`, optional(AiLineModelEntity), matchId, how),

  getRadar: (matchId: number, code: string, how: How) =>
    ask(`/ai/app/${code}Detail`, optional(AiRadarModelEntity), matchId, how),

  getBar: (matchId: number, code: string, how: How) =>
    ask(`/ai/app/${code}Detail`, optional(AiBarModelEntity), matchId, how),

  /** What all models say about a match. */
  getMatchModel: (matchId: number, how: How) => ask('/ai/app/matchAi', rowsOf(AiMatchModelEntity), matchId, how),

  getAiPay: (payType: number, how: How) =>
    ask('/ai/app-ai-order/price', AiPayInfoEntity, { type: payType }, { ...how, anyCode: true }),
};
