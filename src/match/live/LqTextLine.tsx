import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import type { CellProps } from '../../kit/list/GroupedList';
import { NetworkImage } from '../../kit/NetworkImage';
import type { LqTextLiveEntity } from '../detail/BbMatchDetailEntity';
import { LqLiveController } from './LqLiveController';

/** A line of the text live, with the logo of the team that it is about. A line joins it to the next one. */
export const LqTextLine = observer(({ row, last }: CellProps<LqTextLiveEntity>) => {
  const { detail, periods, periodIndex } = useFound(LqLiveController);
  const { homeTeamLogo, awayTeamLogo } = detail.value ?? {};
  return (
    <div className="flex gap-6 px-12">
      <div className="flex w-30 flex-col items-center">
        {/开始|结束/.test(row.data ?? '') ? (
          <AssetImage name="text_live_host.png" width={24} height={24} />
        ) : (
          <NetworkImage
            src={row.teamType === 1 ? homeTeamLogo : awayTeamLogo}
            fallback="lq_placeholder.png"
            className="size-24 rounded-full"
          />
        )}
        {!last && <i className="w-0 flex-1 border-[#d7d7d7] border-l-[0.5px]" />}
      </div>
      <div className="min-w-0 flex-1 pb-10">
        <p className="flex justify-between py-2 text-12 text-faint">
          <span>
            {periods[periodIndex]?.name} {row.time}
          </span>
          {row.scores ?? '-'}
        </p>
        <p className="wrap-anywhere mt-2 rounded-8 bg-[#f7f7f7] p-8">{row.data ?? '-'}</p>
      </div>
    </div>
  );
});
