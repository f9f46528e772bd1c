import { follows } from './account/follows.ts';
import { identityAnswers } from './account/identity.ts';
import { login } from './account/login.ts';
import { people } from './account/people.ts';
import { socialLinks } from './account/socialLinks.ts';
import { uploads } from './account/uploadImages.ts';
import { user } from './account/user.ts';
import { aiOrders } from './ai/aiOrders.ts';
import { aiDays } from './ai/days.ts';
import { aiDetails } from './ai/details.ts';
import { matchPieces } from './ai/matchPieces.ts';
import { aiStatistics } from './ai/statistics.ts';
import { contestAnswers } from './contest/contestAnswers.ts';
import { channelAnswers } from './data/channelAnswers.ts';
import { leagueAnswers } from './data/leagueAnswers.ts';
import { teamAnswers } from './data/team/teamAnswers.ts';
import { worldRankAnswers } from './data/worldRankAnswers.ts';
import { applications } from './experts/applications.ts';
import { expertAnswers } from './experts/expertAnswers.ts';
import { home } from './experts/home.ts';
import { ranks } from './experts/ranks.ts';
import { subscriptions } from './experts/subscriptions.ts';
import { help } from './help/feedback.ts';
import { intelligenceAnswers } from './intelligence/intelligenceAnswers.ts';
import { intelligenceOrders } from './intelligence/intelligenceOrders.ts';
import { basketball } from './match/basketball.ts';
import { football } from './match/football.ts';
import { settings } from './match/settings.ts';
import { videos } from './match/videos.ts';
import { messages } from './messages/messages.ts';
import { classAnswers } from './news/classAnswers.ts';
import { commentAnswers } from './news/commentAnswers.ts';
import { newsAnswers } from './news/newsAnswers.ts';
import { readerAnswers } from './news/readerAnswers.ts';
import { payments } from './payments/payments.ts';
import { vipAnswers } from './payments/vip.ts';
import { planAnswers } from './plans/planAnswers.ts';
import { planForms } from './plans/planFormAnswers.ts';
import { planLists } from './plans/planLists.ts';
import { pointsAnswers } from './points/pointsAnswers.ts';
import { versions } from './resources/offers.ts';
import { resources } from './resources/resources.ts';
import { searchAnswers } from './search/searchAnswers.ts';
import type { Answers } from './world/Call.ts';

/** All that the back end answers, by API path. */
export const answers: Answers = {
  ...aiDays,
  ...aiDetails,
  ...matchPieces,
  ...aiOrders,
  ...aiStatistics,
  ...applications,
  ...basketball,
  ...channelAnswers,
  ...classAnswers,
  ...commentAnswers,
  ...contestAnswers,
  ...expertAnswers,
  ...follows,
  ...football,
  ...help,
  ...home,
  ...identityAnswers,
  ...intelligenceAnswers,
  ...intelligenceOrders,
  ...leagueAnswers,
  ...login,
  ...messages,
  ...newsAnswers,
  ...payments,
  ...people,
  ...planAnswers,
  ...planForms,
  ...planLists,
  ...pointsAnswers,
  ...ranks,
  ...readerAnswers,
  ...resources,
  ...searchAnswers,
  ...settings,
  ...socialLinks,
  ...subscriptions,
  ...teamAnswers,
  ...uploads,
  ...user,
  ...versions,
  ...videos,
  ...vipAnswers,
  ...worldRankAnswers,
};
