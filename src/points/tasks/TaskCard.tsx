import { useState } from 'react';
import type { Loaded } from '../../core/Loaded';
import { oneAtATime } from '../../core/oneAtATime';
import { ToastUtils } from '../../core/ToastUtils';
import { Card } from '../../kit/Card';
import { doJump } from '../../kit/jump';
import { RoundedButton } from '../../kit/RoundedButton';
import { onEvent } from '../../platform/analytics';
import { doOnce } from '../../server/doOnce';
import { PointsApi } from '../PointsApi';
import type { PointsTaskInfoEntity, PointsTaskItemEntity } from './PointsTaskEntity';

interface Props {
  tasks: readonly PointsTaskItemEntity[];
  load: Loaded<PointsTaskInfoEntity>;
}

/** What brings points, and how far the user is with it. */
export function TaskCard({ tasks, load }: Props) {
  const [claim] = useState(() => oneAtATime((type: number) => claimPoints(type, load)));
  return (
    <Card className="mt-10 px-12 pt-12">
      <h2 className="font-medium text-16">做任务赚积分</h2>
      {tasks.map((task, i) => (
        <div key={task.type} className="flex items-center gap-8 py-12">
          <div className="min-w-0 flex-1">
            <h3 className="text-15">{task.title}</h3>
            <p className="mt-2 text-12 text-faint">{task.msg}</p>
          </div>
          <span className="shrink-0 text-13 text-[#bd5b00]">{task.points}</span>
          <TaskButton task={task} place={i} onClaim={claim} />
        </div>
      ))}
    </Card>
  );
}

const button = 'h-24 w-56 shrink-0 rounded-4 text-13';

interface ButtonProps {
  task: PointsTaskItemEntity;
  place: number;
  onClaim: (type: number) => void;
}

function TaskButton({ task: { status, type, path }, place, onClaim }: ButtonProps) {
  const go = () => {
    onEvent('qd_rw', { qd_rw: place });
    if (path) doJump(path);
  };
  if (status === 1 && type !== null) {
    return (
      <RoundedButton className={`${button} bg-brand text-white`} onTap={() => onClaim(type)}>
        领取
      </RoundedButton>
    );
  }
  if (status === 2) {
    return (
      <RoundedButton className={`${button} border border-brand`} onTap={go}>
        去完成
      </RoundedButton>
    );
  }
  return status === 3 && <span className={`${button} bg-[#f2f2f2] text-center text-faint leading-24`}>已完成</span>;
}

/** Claims the points of a task, once. */
async function claimPoints(type: number, load: Loaded<PointsTaskInfoEntity>) {
  const has = (status: number) => load.value?.list?.some(task => task.type === type && task.status === status) ?? false;
  const isDone = await doOnce({
    verb: '领取',
    what: String(type),
    state: [load],
    isOpen: () => has(1),
    isDone: () => has(3),
    send: () => PointsApi.receive(type),
  });
  if (isDone) ToastUtils.show('领取成功');
}
