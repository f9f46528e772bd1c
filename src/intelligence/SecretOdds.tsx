import { OddsPrice } from '../matches/odds/OddsPrice';
import { byPlace, type OddsValueEntity } from '../matches/odds/OddsValueEntity';

interface Props {
  firstOdds: readonly OddsValueEntity[];
  realOdds: readonly OddsValueEntity[];
}

/** The odds of a report's match: those at first, and those of now. */
export const SecretOdds = (props: Props) => (
  <div className="mt-4 mb-8 flex flex-col gap-2 rounded-4 bg-ground p-2 text-12">
    <OddsRow label="初" odds={props.firstOdds} />
    <OddsRow label="即" odds={props.realOdds} />
  </div>
);

const box = 'flex h-22 w-62 items-center justify-center bg-white shadow-[0_1px_3px_#0f499f06]';

function OddsRow({ label, odds }: { label: string; odds: readonly OddsValueEntity[] }) {
  const { first, middle, last } = byPlace(odds);
  return (
    <div className="flex gap-2">
      <span className={`${box} text-faint`}>{label}</span>
      {[first, middle, last].map(
        value =>
          value && (
            <span key={value.place} className={box}>
              <OddsPrice value={value} />
            </span>
          ),
      )}
    </div>
  );
}
