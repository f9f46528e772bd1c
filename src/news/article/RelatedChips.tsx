import { AssetImage } from '../../kit/AssetImage';
import { NetworkImage } from '../../kit/NetworkImage';
import { openLeague, openMatch, openTeam } from '../../sport/openMatch';
import { football } from '../../sport/Sport';
import type { NewsHrefEntity } from '../NewsEntity';

/** What an article is about, by the numbers of the kinds. It knows only football. */
const openers = new Map([
  [1, openMatch],
  [2, openLeague],
  [3, openTeam],
]);

const match = 1;

/** Lead from an article to the match, the league and the teams that it is about. */
export const RelatedChips = ({ links }: { links: readonly NewsHrefEntity[] }) => (
  <ul className="flex flex-wrap gap-8 pb-24">
    {links.map(link => (
      <li key={`${link.type} ${link.extId}`} className="max-w-full">
        <button
          type="button"
          className="touch-40 flex max-w-full items-center rounded-4 bg-[#f7f7f7] px-8 py-4 text-12"
          onClick={() => openers.get(link.type ?? 0)?.(football.id, link.extId)}
        >
          <Names link={link} />
        </button>
      </li>
    ))}
  </ul>
);

/** A match names both teams, and shows both badges. */
function Names({ link: { type, name, logo } }: { link: NewsHrefEntity }) {
  if (type !== match) return <Half name={name} logo={logo} />;
  const [names, logos] = [name, logo].map(text => text?.split(',') ?? []) as [string[], string[]];
  return (
    <>
      <Half name={names[0]} logo={logos[0]} />
      <AssetImage name="news_vs.png" width={16} alt="对" className="mx-6" />
      <Half name={names[1]} logo={logos[1]} className="flex-row-reverse" />
    </>
  );
}

interface HalfProps {
  name: string | null | undefined;
  logo: string | null | undefined;
  className?: string;
}

const Half = ({ name, logo, className = '' }: HalfProps) => (
  <span className={`flex min-w-0 items-center gap-4 ${className}`}>
    <NetworkImage src={logo} className="size-16" />
    <span className="truncate">{name}</span>
  </span>
);
