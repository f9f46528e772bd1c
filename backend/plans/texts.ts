import { soccer, sportOf } from '../match/bySport.ts';
import type { Match } from '../match/Match.ts';
import type { Forecast } from './Forecast.ts';
import type { Plan } from './Plan.ts';
import type { Play } from './plays.ts';

// What an expert writes. Before the plan is paid, nothing of it tells the picks.

const angles = [
  '盘口透露的信号',
  '强弱分明还是暗藏玄机',
  '两队战意解读',
  '主场优势能否兑现',
  '数据背后的答案',
  '机构态度耐人寻味',
  '临场变化值得留意',
];

const openings = ['从初盘来看，机构的态度比较明确。', '两队实力对比已经反映在盘口中。', '本场的关键在于谁先打破僵局。'];

/** In basketball the guests are named first. */
export function nameOf(match: Match, middle = 'vs') {
  const { home, away } = match.fixture;
  const names = [home.name, away.name];
  return (sportOf(match) === soccer ? names : names.reverse()).join(middle);
}

/** A few plans have none. */
export function titleOf(plan: Plan) {
  const random = plan.random('title');
  if (random.chance(0.02)) return null;
  const [match, ...others] = plan.matches;
  return `${nameOf(match!)}${others.length ? `等${plan.matches.length}场` : ''}：${random.pick(angles)}`;
}

export const summaryOf = (plan: Plan) =>
  plan.matches
    .map(match => {
      const { league, home, away } = match.fixture;
      const [homeRank, awayRank] = [home, away].map(team => match.standingOf(team, plan.publishedAt)?.rank);
      const places = homeRank && awayRank ? `截至发稿，主队排名第${homeRank}，客队排名第${awayRank}。` : '';
      return `<p>${league.name}，${home.name}坐镇主场迎战${away.name}。${places}</p>`;
    })
    .join('');

/** The paid text; a few plans consist of their picks alone. */
export const paidTextOf = (plan: Plan) => paidTextOfAll([plan]);

/** The text on several plans, which says nothing twice. */
export function paidTextOfAll(plans: readonly Plan[]) {
  const paragraphs = new Set(plans.flatMap(paragraphsOf));
  return paragraphs.size ? `${[...paragraphs].join('')}<p>以上为个人观点，请理性参考。</p>` : '';
}

/** What is picked, with its line. That of an Asian handicap is told for the home team: what it gives, the guests get. */
export function choiceName({ code, options }: Play, { key, offer: { line } }: Forecast['choices'][number]) {
  if (!line) return options[key]!;
  const isTurned = code === 1006 && key === 'f' && Number(line) !== 0;
  return `${options[key]}(${isTurned ? (line.startsWith('-') ? '+' : '-') + line.replace(/^[+-]/, '') : line})`;
}

function paragraphsOf(plan: Plan) {
  const random = plan.random('text');
  if (random.chance(0.05)) return [];
  const picks = plan.forecasts.map(({ match, play, choices }) => {
    const names = choices.map(choice => choiceName(play, choice));
    return `<p>${nameOf(match)}，${play.name}建议：<strong>${names.join('、')}</strong></p>`;
  });
  return [`<p>${random.pick(openings)}</p>`, ...picks];
}
