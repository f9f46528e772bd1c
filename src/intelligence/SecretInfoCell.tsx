import { observer } from 'mobx-react-lite';
import { readTimeOrNull, timeAgo } from '../core/DateFormatUtils';
import { usePage } from '../core/PageStackView';
import { pages } from '../core/pages';
import { AssetImage } from '../kit/AssetImage';
import { Block } from '../kit/Block';
import { fetchPurifier, HtmlView } from '../kit/HtmlView';
import { NetworkImage } from '../kit/NetworkImage';
import { FeatureSwitches } from '../resources/FeatureSwitches';
import { openMatch } from '../sport/openMatch';
import type { SecretInfoEntity } from './SecretInfoEntity';
import { SecretLock } from './SecretLock';
import { SecretMatchLine } from './SecretMatchLine';
import { SecretOdds } from './SecretOdds';

// A text that came after its report would push the others down.
void fetchPurifier();

/** The routes whose lists hold reports on all matches. */
const lists = ['/navigation', '/match/secretList'];

interface Props {
  /** Without one there is only a lock, for all locked reports on a match. */
  entity?: SecretInfoEntity;
  className?: string;
  /** Whether it stands on the page of its match. */
  inMatch?: boolean;
  /** How many reports the lock stands for. */
  lockCount?: number;
}

/** An overseas report, or the lock in front of it. */
export function SecretInfoCell({ entity, className = '', inMatch = false, lockCount }: Props) {
  const isReadable = entity?.canRead === true;
  const isLocked = entity?.canRead === false;
  const inList = lists.includes(usePage().name);
  const published = readTimeOrNull(entity?.publishTime ?? null);

  const unlock = () => void pages.push(inList ? '/secret/pay' : '/match/secretList');
  return (
    <Block
      className={`p-12 ${className}`}
      {...(entity && inList && { onTap: () => openMatch(entity.sportsId, entity.matchId, { tabName: '情报' }) })}
    >
      {isLocked && !inMatch && (
        <p className="flex gap-8 text-11 text-sub">
          <span>{entity.leagueName}</span>
          <span className="flex-1">{entity.dcNo}</span>
          <span>{entity.timeShow}</span>
        </p>
      )}
      {entity && (isReadable || !inMatch) && (
        <h2 className={`mb-8 text-justify font-medium text-16 ${isReadable ? 'mt-4' : 'mt-12'}`}>
          <Head />
          <span className="wrap-anywhere tracking-[0.4px]">
            {isReadable ? entity.title : `${entity.home ?? ''} VS ${entity.away ?? ''}`}
          </span>
        </h2>
      )}
      {isReadable && <ReportBody report={entity} inMatch={inMatch} />}
      {!isReadable && (isLocked || lockCount !== undefined) && <SecretLock count={lockCount} onTap={unlock} />}
      {entity && (
        <p className="mt-12 flex justify-between text-12 text-sub">
          <span>{published && timeAgo(published.getTime())}</span>
          {entity.isFreeForNow && <span className="text-brand">限时免费</span>}
        </p>
      )}
    </Block>
  );
}

const Head = () => (
  <span className="mr-8 inline-grid align-middle text-10 text-white leading-20 *:col-start-1 *:row-start-1">
    <AssetImage name="secret_head_back.png" width={28} height={20} />
    <span className="relative text-center">情报</span>
  </span>
);

const ReportBody = observer(({ report, inMatch }: { report: SecretInfoEntity; inMatch: boolean }) => (
  <>
    <HtmlView
      html={report.content ?? ''}
      className="text-justify text-[#444444] text-14 leading-[1.6] tracking-[-0.3px]"
    />
    {!!report.firstOdds?.length && !!report.realOdds?.length && FeatureSwitches.secretOdds && (
      <SecretOdds firstOdds={report.firstOdds} realOdds={report.realOdds} />
    )}
    {!inMatch && <SecretMatchLine report={report} />}
    {report.image?.trim() && (
      // The room of a banner is held until its own shape is known.
      <NetworkImage
        src={report.image.trim()}
        className="mt-8 block aspect-[auto_23/6] w-180 rounded-4 bg-transparent!"
      />
    )}
  </>
));
