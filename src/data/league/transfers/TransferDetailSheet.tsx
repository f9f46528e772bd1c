/*
 * Opens a bottom sheet on one transfer, with the player above and the terms below. Everything
 * comes from the entity passed to `show`, and nothing more is loaded. `describe` and `linesOf`
 * turn its fields into texts and settle what becomes of missing ones.
 */
import { rewriteTime } from '../../../core/DateFormatUtils';
import { pages } from '../../../core/pages';
import { NetworkImage } from '../../../kit/NetworkImage';
import { TitledBottomSheet } from '../../../kit/sheet/TitledBottomSheet';
import type { Transfers } from './LeagueTransferEntity';

const unknown = '不详';

/**
 * Missing parts drop out together with their slash: an age of 25 and a height of 180 alone give
 * `25岁/1.80米`.
 */
function describe({ countryCn, positionCn, age, height, weight }: Transfers) {
  // Null and an empty text become 0 and other words NaN, none of which passes `metres > 0` below.
  const metres = Number(height) / 100;
  return [
    countryCn,
    positionCn,
    age !== null && `${age}岁`,
    metres > 0 && `${metres.toFixed(2)}米`,
    weight && `${weight}公斤`,
  ]
    .filter(Boolean)
    .join('/');
}

const day = (time: string | null) => rewriteTime(time, 'yyyy-MM-dd');

/**
 * Missing terms read as 不详, except the end of the contract, whose line is left out when `day`
 * gives undefined. A fee of `850` reads `850万英镑`, which is 8.5 million pounds.
 */
const linesOf = ({ transferTime, transferTypeCn, money, fromTeamCn, toTeamCn, endTime }: Transfers) => [
  ['转会时间', day(transferTime) ?? unknown],
  ['转会类型', transferTypeCn ?? unknown],
  ['转会价格', money ? `${money}万英镑` : unknown],
  ['转会球队', `由${fromTeamCn ?? unknown}转会至${toTeamCn ?? unknown}`],
  ['合同到期', day(endTime)],
];

/** A player who has changed his team, and on what terms. */
export const TransferDetailSheet = {
  show(transfer: Transfers) {
    const { photo, nameChs, nameEn } = transfer;
    void pages.popup('sheet', () => (
      <TitledBottomSheet name="转会详情">
        <div className="overflow-y-auto pb-50 text-center">
          <NetworkImage src={photo} fallback="zq_placeholder.png" className="mx-auto size-50" />
          <p className="mt-14 font-medium">{nameChs}</p>
          <p className="mt-4 text-12 text-sub">{nameEn}</p>
          <p className="mt-4 text-12 text-sub">{describe(transfer)}</p>
          <dl className="mt-30 grid grid-cols-[auto_1fr] gap-x-28 gap-y-10 px-14 text-left">
            {linesOf(transfer).map(
              ([label, value]) =>
                value !== undefined && (
                  <div key={label} className="contents">
                    <dt className="text-faint">{label}</dt>
                    <dd className="min-w-0">{value}</dd>
                  </div>
                ),
            )}
          </dl>
        </div>
      </TitledBottomSheet>
    ));
  },
};
