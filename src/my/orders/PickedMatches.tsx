import type { OrderMatchEntity } from './OrderRecordEntity';

interface Props {
  matches: readonly OrderMatchEntity[] | null;
  /** Whether a line follows each of them. */
  divided?: boolean;
}

/** The matches of an order, with what was picked for them: what came true is red. */
export const PickedMatches = ({ matches, divided = false }: Props) =>
  matches?.map((match, i) => (
    <div
      // biome-ignore lint/suspicious/noArrayIndexKey: a match may come twice
      key={i}
      className={`flex flex-col gap-8 py-8 text-15 ${divided ? 'border-line border-b-[0.5px]' : ''}`}
    >
      <h2 className="pr-40 font-medium">{match.matchInfo}</h2>
      {match.playInfoList?.map(({ code, name, win }, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a pick is its place
        <p key={i}>
          <span className="mr-4 text-[#2e4a7d]">[{match.playTypeName}]</span>
          <span className={`text-14 ${win === 1 ? 'text-brand' : ''}`}>
            {code}：{name}
          </span>
        </p>
      ))}
    </div>
  ));
