import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { Card } from '../../kit/Card';
import { ZqMatchEventIcon } from '../../matches/ZqMatchEventIcons';
import { CompareBar } from '../parts/CompareBar';
import { SideLabel } from '../parts/SideLabel';
import { RatioRing } from './RatioRing';
import { ZqLiveController } from './ZqLiveController';

/** The statistics that count in the boxes, by their kind, each with the kind of event whose icon it has. */
const counts = [
  [6, 37],
  [11, 3],
  [13, 2],
] as const;

/** Both teams at a glance. */
export const KeyStatistics = observer(() => {
  const live = useFound(ZqLiveController);
  const valuesOf = (kind: number) => {
    const row = live.figure(kind);
    return [row?.homeInt ?? null, row?.guestInt ?? null] as const;
  };
  const box = (side: 0 | 1) => (
    <ul className={`flex h-65 w-88 shrink-0 rounded-4 bg-[#f7f7f7] ${side ? 'flex-row-reverse' : ''}`}>
      {counts.map(([kind, event]) => (
        <li key={kind} className="flex flex-1 flex-col items-center justify-center gap-14 font-din font-medium text-12">
          <ZqMatchEventIcon type={event} size={12} />
          {valuesOf(kind)[side] ?? '-'}
        </li>
      ))}
    </ul>
  );
  return (
    <Card className="mx-8 mb-8 px-12 pb-16">
      <div className="share-line gap-16 py-20 font-medium text-14">
        <SideLabel side="home" />
        <SideLabel side="guest" className="flex-row-reverse" />
      </div>
      <div className="flex items-center">
        {box(0)}
        <div className="flex min-w-0 flex-1 flex-col gap-12">
          <CompareBar title="射正球门" values={valuesOf(4)} />
          <CompareBar title="射偏球门" values={valuesOf(34)} />
        </div>
        {box(1)}
      </div>
      <div className="flex justify-around pt-20">
        <RatioRing title={live.figure(43)?.technicCn ?? '进攻'} values={valuesOf(43)} />
        <RatioRing title={live.figure(44)?.technicCn ?? '危险进攻'} values={valuesOf(44)} />
        <RatioRing title={live.figure(14)?.technicCn ?? '控球率'} values={valuesOf(14)} />
      </div>
    </Card>
  );
});
