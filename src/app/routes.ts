import { LoginType } from '../account/login/LoginType';
import { anything, tabOf, tuple, whole, word } from '../core/args';
import { page, type Route } from '../core/Route';
import { optional, type Type } from '../core/record';
import { ExpertApplyEntity } from '../experts/apply/ExpertApplyEntity';
import { ExpertLeagueItemEntity } from '../experts/home/ExpertLeagueEntity';
import { UserHomeEntity } from '../experts/home/UserHomeEntity';
import { FeedbackEntity } from '../help/feedback/FeedbackEntity';
import { FeedbackTopicEntity } from '../help/feedback/FeedbackTopicEntity';
import { HelpQuestionEntity } from '../help/HelpQuestionEntity';
import { WebViewArgs } from '../kit/openWeb';

const aiModel = () => import('../ai/model/AiModelPage');

/** The pages that open by name, and what the app has to know of them. */
export const routes = {
  '/share': page({ kind: 'sheet', args: anything, load: () => import('./share/ShareSheet'), tracked: false }),
  '/contact/wx': {
    kind: 'dialog',
    dismissible: false,
    load: () => import('../kit/dialog/ContactDialog'),
    tracked: false,
  },
  '/login': page({ args: LoginType.of, load: () => import('../account/login/LoginPage'), alerts: false }),
  '/login/verify': page({ args: anything, load: () => import('../account/login/LoginVerifyPage') }),
  '/my/editInfo': { load: () => import('../account/profile/EditInfoPage') },
  '/my/systemAvatars': { load: () => import('../account/profile/SystemAvatarsPage') },
  '/my/editName': { load: () => import('../account/profile/EditNamePage') },
  '/my/editDesc': { load: () => import('../account/profile/EditDescPage') },
  '/my/accountBind': { load: () => import('../account/security/AccountBindPage') },
  '/my/accountVerify': { load: () => import('../account/security/AccountVerifyPage') },
  '/my/inviter': page({ args: optional(whole), load: () => import('../account/login/InviterPage') }),
  '/home': { load: () => import('../news/home/HomePage'), tracked: false },
  '/home/news/all': { load: () => import('../news/home/HomePage') },
  '/home/news': page({
    args: whole,
    load: () => import('../news/article/NewsDetailPage'),
    keepable: true,
    motion: 'duration-100',
  }),
  '/zixun/detial': page({ args: whole, load: () => import('../news/article/NewsDetailPage'), tracked: false }),
  '/post/new': { load: () => import('../news/posts/NewPostPage') },
  '/home/videoNews': page({
    args: whole,
    load: () => import('../news/video/VideoNewsPage'),
    keepable: true,
    alerts: false,
  }),
  '/zixun/video': page({ args: whole, load: () => import('../news/video/VideoNewsPage'), tracked: false }),
  '/news/list': page({ args: word, load: () => import('../news/home/NewsCollectionPage') }),
  '/soccer/detail': page({
    args: whole,
    load: () => import('../match/detail/ZqMatchDetailPage'),
    parts: async () => (await import('../match/detail/footballDetail')).footballDetail.tabs,
  }),
  '/soccer/detail/dialog': page({
    kind: 'sheet',
    args: tuple(whole, whole),
    load: () => import('../match/player/ZqPlayerDialog'),
    tracked: false,
  }),
  '/soccer/detail/oddsDetail': page({
    args: tuple(optional(whole), whole, whole),
    load: () => import('../match/odds/ZqOddsDetailPage'),
    tracked: false,
  }),
  '/basket/detail': page({
    args: whole,
    load: () => import('../match/detail/LqMatchDetailPage'),
    parts: async () => (await import('../match/detail/basketballDetail')).basketballDetail.tabs,
  }),
  '/basket/detail/oddsDetail': page({
    args: tuple(optional(whole), whole, whole),
    load: () => import('../match/odds/LqOddsDetailPage'),
    tracked: false,
  }),
  '/soccer/teamDetail': page({ args: whole, load: () => import('../data/team/ZqTeamDetailPage') }),
  '/basket/teamDetail': page({ args: whole, load: () => import('../data/team/LqTeamDetailPage') }),
  '/my/toFocusTeam': { load: () => import('../data/team/follow/FocusTeamPage') },
  '/league/detail': page({ args: whole, load: () => import('../data/league/LeagueDetailPage') }),
  '/soccer/filter': page({ args: optional(word), load: () => import('../matches/filter/LeagueFilterPage') }),
  '/basketball/filter': page({ args: optional(word), load: () => import('../matches/filter/LeagueFilterPage') }),
  '/soccer/config': { load: () => import('../matches/settings/MatchConfigPage') },
  '/basketball/config': { load: () => import('../matches/settings/MatchConfigPage') },
  '/soccer/pushConfig': { load: () => import('../matches/settings/PushConfigPage') },
  '/basket/pushConfig': { load: () => import('../matches/settings/PushConfigPage') },
  '/soccer/oddsConfig': { load: () => import('../matches/settings/OddsConfigPage') },
  '/basketball/oddsConfig': { load: () => import('../matches/settings/OddsConfigPage') },
  '/soccer/oddsType': { load: () => import('../matches/settings/OddsTypePage') },
  '/basket/oddsType': { load: () => import('../matches/settings/OddsTypePage') },
  '/odds/company': page({ args: optional(whole), load: () => import('../matches/settings/OddsCompanyPage') }),
  '/odds/show': page({ args: optional(whole), load: () => import('../matches/settings/OddsShowPage') }),
  '/soccer/soundConfig': page({ args: optional(whole), load: () => import('../matches/settings/SoundConfigPage') }),
  '/vip/free': { load: () => import('../plans/VipFreePlansPage') },
  '/my/recharge': { load: () => import('../payments/recharge/RechargePage'), alerts: false },
  '/my/purchase': { load: () => import('../my/orders/PurchaseRecordsPage') },
  '/my/coupons': { load: () => import('../payments/coupons/MyCouponsPage') },
  '/my/focus': { load: () => import('../account/follows/MyFocusPage') },
  '/my/collection': { load: () => import('../news/collection/MyCollectionPage') },
  '/my/msg': { load: () => import('../messages/MessagePage'), tracked: false },
  '/my/coin/history': { load: () => import('../payments/history/CoinHistoryPage') },
  '/my/coin/detail': page({ args: word, load: () => import('../payments/history/CoinDetailPage') }),
  '/my/setting': { load: () => import('./settings/SettingsPage') },
  '/my/pushSetting': { load: () => import('../matches/settings/PushSettingPage') },
  '/help': { load: () => import('../help/HelpPage'), tracked: false },
  '/my/helpDetail': page({ args: optional(HelpQuestionEntity), load: () => import('../help/HelpDetailPage') }),
  '/my/feedbackChoice': { load: () => import('../help/feedback/FeedbackChoicePage') },
  '/my/reportChoice': page({
    args: (reported, key) => word(reported ?? '', key),
    load: () => import('../help/feedback/FeedbackChoicePage'),
  }),
  '/my/feedback': page({
    args: optional(FeedbackTopicEntity),
    load: () => import('../help/feedback/FeedbackPage'),
  }),
  '/my/feedback/history': { load: () => import('../help/feedback/FeedbackHistoryPage') },
  '/my/feedbackDetail': page({ args: FeedbackEntity, load: () => import('../help/feedback/FeedbackDetailPage') }),
  '/my/contact': { load: () => import('../help/ContactPage') },
  '/home/vip': { load: () => import('../payments/vip/VipCenterPage'), alerts: false },
  '/expert': { load: () => import('../experts/ExpertTabView') },
  '/expert/viewpoint': page({
    args: whole,
    load: () => import('../plans/detail/PlanDetailPage'),
    alerts: false,
  }),
  '/user/page': page({ args: word, load: () => import('../experts/home/UserHomePage'), alerts: false }),
  '/expert/top': page({ args: tabOf(2), load: () => import('../experts/top/ExpertRankPage') }),
  '/home/expert/top': page({ args: tabOf(2), load: () => import('../experts/top/ExpertRankPage') }),
  '/expert/all': page({ args: tabOf(2), load: () => import('../experts/AllExpertsPage') }),
  '/expert/apply': page({
    args: anything,
    load: () => import('../experts/apply/ExpertApplyPage'),
    alerts: false,
  }),
  '/expert/apply/success': page({
    args: ExpertApplyEntity,
    load: () => import('../experts/apply/ExpertApplyStatusPage'),
  }),
  '/my/requestType': { load: () => import('../experts/apply/ExpertRequestTypePage') },
  '/expert/leagues': page({
    args: optional(UserHomeEntity),
    load: () => import('../experts/leagues/ExpertLeaguesPage'),
  }),
  '/expert/leagues/list': page({
    args: optional(ExpertLeagueItemEntity),
    load: () => import('../experts/leagues/ExpertLeaguePlansPage'),
  }),
  '/expert/planForm': { load: () => import('../plans/forms/PlanFormPage') },
  '/expert/planForm/detail': page({ args: whole, load: () => import('../plans/forms/PlanFormDetailPage') }),
  '/pick/ai': { load: () => import('../ai/list/AiModelListPage') },
  '/pick/ai/gambler': { load: aiModel, alerts: false },
  '/pick/ai/radar': { load: aiModel },
  '/pick/ai/trend': { load: aiModel, alerts: false },
  '/pick/ai/faith': { load: aiModel, alerts: false },
  '/pick/ai/assess': { load: aiModel, alerts: false },
  '/pick/ai/pre': { load: aiModel, alerts: false },
  '/pick/ai/bounce': { load: aiModel, alerts: false },
  '/pick/ai/combo': { load: aiModel, alerts: false },
  '/pick/ai/planCnt': { load: aiModel },
  '/ai/example': page({ args: optional(word), load: () => import('../ai/example/AiExamplePage') }),
  '/pick/ai/detail': page({
    args: optional(word),
    load: () => import('../ai/detail/AiMatchDetailPage'),
    alerts: false,
  }),
  '/pick/ai/pay': page({ args: optional(word), load: () => import('../ai/pay/AiPayPage'), alerts: false }),
  '/match/secretList': { load: () => import('../intelligence/list/SecretListPage'), alerts: false },
  '/secret/pay': { load: () => import('../intelligence/pay/SecretPayPage'), alerts: false },
  '/pick/subs': { load: () => import('../subscriptions/SubsListPage') },
  '/pick/subs/pay': page({
    args: word,
    load: () => import('../subscriptions/SubsPayPage'),
    alerts: false,
  }),
  '/pick/subscribe/article': page({
    args: whole,
    load: () => import('../subscriptions/SubsArticlePage'),
  }),
  '/king': { load: () => import('../contest/home/KingPage') },
  '/king/detail': page({ args: whole, load: () => import('../contest/guess/KingDetailPage') }),
  '/king/rank': page({ args: optional(whole), load: () => import('../contest/ranks/KingRankPage') }),
  '/king/history': { load: () => import('../contest/history/KingHistoryPage') },
  '/home/task': { load: () => import('../points/tasks/PointsTaskPage') },
  '/home/task/points': { load: () => import('../points/history/PointsHistoryPage') },
  '/home/task/market': { load: () => import('../points/market/PointsMarketPage') },
  '/search': { load: () => import('../search/SearchPage'), motion: 'duration-0' },
  '/error': { load: () => import('./errorLog/ErrorLogPage'), tracked: false },
  '/webview': page({ args: optional(WebViewArgs), load: () => import('./web/WebViewPage') }),
} satisfies Readonly<Record<string, Route>>;

type ArgsOf<T> = { [N in keyof T]: T[N] extends { args: Type<infer Args> } ? Args : null };

declare module '../core/Route' {
  interface Routes extends ArgsOf<typeof routes> {}
}
