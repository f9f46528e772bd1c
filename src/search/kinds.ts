import type { FunctionComponent } from 'react';
import type { Marked } from '../core/markRows';
import type { Type } from '../core/record';
import type { RowKey } from '../kit/list/RefreshHandle';
import { NewsEntity } from '../news/NewsEntity';
import { PlanCard } from '../plans/PlanCard';
import { Rows } from '../plans/Rows';
import { ArticleHit, ExpertHit, LeagueHit, MatchHit, TeamHit } from './cells';
import { SearchLeagueTeamEntity, SearchMatchEntity, SearchUserEntity } from './hits';

export interface Hit extends Marked {
  id: RowKey | null;
}

/** What can be found: how its tab is called, and how a hit is read and shown. */
interface Kind<T extends Hit = Hit> {
  title: string;
  record: Type<T>;
  cell: FunctionComponent<{ row: T }>;
  /** About how high it is. */
  rowHeight: number;
}

const kind = <T extends Hit>(title: string, record: Type<T>, cell: FunctionComponent<{ row: T }>, rowHeight = 72) =>
  ({ title, record, cell, rowHeight }) as unknown as Kind;

/** The server numbers the kinds from 1, and all of them together 0. */
export const kinds: Readonly<Record<number, Kind>> = {
  1: kind('专家', SearchUserEntity, ExpertHit),
  2: kind('方案', Rows, PlanCard, 220),
  3: kind('联赛', SearchLeagueTeamEntity, LeagueHit),
  4: kind('球队', SearchLeagueTeamEntity, TeamHit),
  5: kind('比赛', SearchMatchEntity, MatchHit),
  6: kind('资讯', NewsEntity.fromJsonSearch, ArticleHit, 103),
};

export const planKind = 2;
export const matchKind = 5;

export const tabTitles = ['全部', ...Object.values(kinds).map(({ title }) => title)];
