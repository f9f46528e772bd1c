import type { How } from '../core/Load';
import { rowsOf } from '../core/readRows';
import { ask, done } from '../server/ask';
import { FeedbackEntity } from './feedback/FeedbackEntity';
import { HelpQuestionEntity } from './HelpQuestionEntity';
import { QuestionTypeEntity } from './QuestionTypeEntity';

export interface Feedback {
  /** The addresses of the screenshots, joined by commas. */
  images: string;
  suggest: string;
  /** The id of the category. */
  type: number | null;
  wechat: string;
}

const path = '/info/app-help-suggest';

export const HelpApi = {
  getQuestionType: (how: How) => ask(`${path}/helpTypeList`, rowsOf(QuestionTypeEntity), undefined, how),

  /** The questions of a category. */
  getQuestions: (id: number, how: How) => ask(`${path}/helpList`, rowsOf(HelpQuestionEntity), id, how),

  getFeedbackType: (how: How) => ask(`${path}/suggestTypeList`, rowsOf(QuestionTypeEntity), undefined, how),

  sendFeedback: ({ images, suggest, type, wechat }: Feedback) =>
    ask(`${path}/suggest`, done, { images, suggest, type, wechat }),

  /** All that the user has sent. */
  getFeedbackHistory: (how: How) => ask(`${path}/suggestList`, rowsOf(FeedbackEntity), undefined, how),
};
