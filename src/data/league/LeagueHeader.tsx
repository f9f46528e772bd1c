import { observer } from 'mobx-react-lite';
import { SportFollowButton } from '../../account/follows/SportFollowButton';
import { leagueFollows } from '../../account/follows/SportFollows';
import { rewriteTime } from '../../core/DateFormatUtils';
import { decimal } from '../../core/text';
import { imagePath } from '../../kit/imagePath';
import { onEvent } from '../../platform/analytics';
import type { LeagueChannelEntity } from '../LeagueChannelEntity';
import { DataHeader } from '../parts/DataHeader';
import type { LeagueDetailController } from './LeagueDetailController';

/** What the league is, and how much of its season is over. */
export const LeagueHeader = observer(({ controller }: { controller: LeagueDetailController }) => {
  const channel = controller.channel.value!;
  return (
    <div className="shrink-0 px-24 pb-16">
      <DataHeader
        logo={channel.leagueLogo}
        placeholder="zq_placeholder.png"
        name={channel.nameChs}
        nameEn={channel.nameEn}
      >
        <SportFollowButton
          follows={leagueFollows(controller.sport.id)}
          id={channel.leagueId!}
          recorded={channel.isFocus === 1 && controller.channel.isTheirs}
          look="white"
          onFollow={() => onEvent('sjpd_qdxq', { sjpd_qdxq: '3' })}
        />
      </DataHeader>
      {channel.startTime && <Progress channel={channel} />}
    </div>
  );
});

/** Such as "37.5%" and "40.0%". */
const write = (progress: number) =>
  progress <= 0 ? '赛季未开始\u2000' : progress >= 100 ? '100%' : `${decimal(progress)}%`;

/** The first and the last day of the season, above a bar that fills from one to the other. */
function Progress({ channel: { startTime, endTime, progress } }: { channel: LeagueChannelEntity }) {
  const part = Math.max(0, Math.min(progress ?? 0, 100));
  return (
    <div className="mt-16 text-white">
      <p className="flex justify-between text-12">
        <span>{rewriteTime(startTime, 'yyyy/MM/dd')}</span>
        <span>{rewriteTime(endTime, 'yyyy/MM/dd')}</span>
      </p>
      <div className="mt-4 h-16 rounded-8 bg-[#2c2e37] p-2 text-10 leading-12">
        <div className="relative h-full overflow-hidden rounded-6">
          <i
            className="absolute inset-y-0 left-0 rounded-6 bg-cover"
            style={{ width: `${part}%`, backgroundImage: `url("${imagePath('channel_progress.png')}")` }}
          />
          <span className="absolute px-4" style={part < 10 ? { left: 0 } : { right: `${100 - part}%` }}>
            {write(progress ?? 0)}
          </span>
        </div>
      </div>
    </div>
  );
}
