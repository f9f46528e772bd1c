import { isBefore, startOfToday } from 'date-fns';
import { observer } from 'mobx-react-lite';
import { useFound, usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { type CellProps, GroupedList } from '../../kit/list/GroupedList';
import { RefreshList } from '../../kit/list/RefreshList';
import { useVisits } from '../../kit/list/useVisits';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { AnnouncementBar } from '../../resources/banner/AnnouncementBar';
import type { AiPiece } from '../AiComboEntity';
import { AiPlaceContext } from '../AiPlace';
import { AiPieceCell } from '../cells/AiPieceCell';
import type { AiDay } from './AiDay';
import { AiModelController } from './AiModelController';

/** What a model says about one day. */
export const AiDayView = observer(({ day }: { day: AiDay }) => {
  const { name } = usePage();
  const model = useFound(AiModelController);
  // What was locked may have been bought meanwhile.
  useVisits(day.load);
  const reload = async () => (await Promise.all([day.load, ...model.loads].map(load => load.reload())))[0];
  return (
    <AiPlaceContext value={day}>
      <RefreshList onRefresh={reload}>
        {model.notices.isShown && <AnnouncementBar announceKey={name} className="mx-8 mt-12 shrink-0" />}
        <LoadingWidget load={day.load} data={day.count}>
          {() => (
            <div className="px-8 pb-[calc(80px+env(safe-area-inset-bottom))]">
              <StatusLine day={day} />
              <GroupedList sections={[{ key: 'pieces', rows: day.shown }]} cell={Piece} rowHeight={150} />
            </div>
          )}
        </LoadingWidget>
      </RefreshList>
    </AiPlaceContext>
  );
});

const StatusLine = observer(({ day }: { day: AiDay }) => {
  const { code } = useFound(AiModelController);
  const isCaught = code === 'bl' && isBefore(day.date, startOfToday());
  return (
    <div className="flex h-40 items-center justify-between px-8 text-12 text-faint">
      {isCaught ? '抓冷成功' : `今日共有${day.shown.length}场比赛`}
      {code !== 'planCnt' && (
        <button
          type="button"
          className="touch-40 flex h-24 items-center gap-2 rounded-full border-[0.5px] border-faint px-8 text-sub"
          onClick={() => void day.chooseType()}
        >
          {day.type.name}
          <AssetImage name="down_arrow.png" width={6} />
        </button>
      )}
    </div>
  );
});

const Piece = ({ row }: CellProps<AiPiece>) => {
  const { code } = useFound(AiModelController);
  return <AiPieceCell piece={row} code={code} className={code === 'combo' ? 'mb-12' : 'mb-8'} />;
};
