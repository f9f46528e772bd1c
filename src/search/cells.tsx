import { rewriteTime } from '../core/DateFormatUtils';
import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
import { Block } from '../kit/Block';
import { KeywordText } from '../kit/KeywordText';
import { NetworkImage } from '../kit/NetworkImage';
import { Pairing } from '../kit/Pairing';
import { NewsCell } from '../news/NewsCell';
import type { NewsEntity } from '../news/NewsEntity';
import { openLeague, openMatch, openTeam } from '../sport/openMatch';
import { football, sportOf } from '../sport/Sport';
import type { SearchLeagueTeamEntity, SearchMatchEntity, SearchUserEntity } from './hits';

interface NamedProps {
  hit: Pick<SearchLeagueTeamEntity, 'name' | 'logo'>;
  /** Stands for a missing logo. */
  fallback?: string;
  onTap: () => void;
}

const Named = ({ hit: { name, logo }, onTap, ...picture }: NamedProps) => (
  <Block className="mx-8 mb-8" onTap={onTap}>
    <div className="flex h-64 items-center gap-12 px-12">
      <NetworkImage src={logo} {...picture} className="size-40 rounded-full bg-transparent" />
      <span className="wrap-anywhere line-clamp-2 font-medium text-15">
        <KeywordText text={name} />
      </span>
    </div>
  </Block>
);

export const ExpertHit = ({ row }: { row: SearchUserEntity }) => (
  <Named hit={row} onTap={() => void pages.push('/user/page', { args: row.id, params: { type: '2' } })} />
);

export const LeagueHit = ({ row }: { row: SearchLeagueTeamEntity }) => (
  <Named
    hit={row}
    fallback={sportOf(row.sportsId).placeholder}
    // Without a sport its page takes it for football.
    onTap={() => openLeague(row.sportsId ?? football.id, row.id)}
  />
);

export const TeamHit = ({ row }: { row: SearchLeagueTeamEntity }) => (
  <Named hit={row} fallback={sportOf(row.sportsId).placeholder} onTap={() => openTeam(row.sportsId, row.id)} />
);

export const MatchHit = ({ row }: { row: SearchMatchEntity }) => (
  <Block className="mx-8 mb-8" onTap={() => openMatch(row.sportsId, row.id)}>
    <div className="flex h-64 items-center gap-8 px-12">
      <time className="text-13 text-faint">{rewriteTime(row.matchTime, 'MM/dd')}</time>
      <Pairing names={row.names} middle={row.score ?? 'vs'} className="flex-1 justify-end font-medium text-15" />
      <AssetImage name="arrow_right_36.png" width={16} />
    </div>
  </Block>
);

export const ArticleHit = ({ row }: { row: NewsEntity }) => <NewsCell news={row} imgStyle={2} showTime />;
