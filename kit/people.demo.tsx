import { useState } from 'react';
import { AvatarNameLabel } from '../src/account/AvatarNameLabel';
import { FollowButton } from '../src/account/FollowButton';
import { SportFollowButton } from '../src/account/follows/SportFollowButton';
import { leagueFollows, teamFollows } from '../src/account/follows/SportFollows';
import { UserAppBarTitle } from '../src/account/UserAppBarTitle';
import { AppBar } from '../src/kit/AppBar';
import type { Samples } from './KitPage';

const logo = '/pictures/avatar/5.svg';
const longName = '二〇二六赛季全国青少年足球超级联赛解说员';

/** One person in a list of old records, which a reload draws anew. */
function Follows() {
  const [loads, setLoads] = useState(0);
  return (
    <div key={loads} className="flex flex-wrap items-center gap-10 px-16">
      <FollowButton userId="7" focus={0} />
      <FollowButton userId="7" expertId="70" focus={0} className="h-30 w-80" />
      <span className="rounded-4 bg-brand p-8">
        <FollowButton expertId="70" focus={0} outlined />
      </span>
      <FollowButton userId="8" focus={1} />
      <button type="button" className="h-40 px-8" onClick={() => setLoads(loads + 1)}>
        reload
      </button>
    </div>
  );
}

export default {
  FollowButton: Follows,

  SportFollowButton: () => (
    <div className="flex items-center gap-10 px-16">
      <span className="rounded-4 bg-ink p-8">
        <SportFollowButton follows={leagueFollows(1)} id={1001} recorded={false} look="white" />
      </span>
      <SportFollowButton follows={leagueFollows(1)} id={1001} recorded={false} look="thin" />
      <SportFollowButton follows={teamFollows(2)} id={200101} question={null} />
    </div>
  ),

  AvatarNameLabel: () => (
    <div className="flex flex-col items-start gap-12 px-16">
      <AvatarNameLabel logo={logo} userId="1" name="老陈说球" tags={['近10中8', '英超专家']} />
      <AvatarNameLabel logo={logo} userId="1" name="老陈说球" chips={['足球分析师', null]} nameClass="text-14" />
      <AvatarNameLabel logo={null} userId="1" name={null} chips={[]} />
      <AvatarNameLabel
        logo="/missing.png"
        userId="1"
        name={longName}
        subtitle="专注欧洲五大联赛二十年，每日更新赛前分析与临场数据解读"
        nameClass="font-medium text-16"
        avatarClass="size-52"
      />
      <AvatarNameLabel
        logo={logo}
        userId="1"
        name={longName}
        tags={['近三十场命中率百分之七十', '擅长让球与大小球', '连红十二场', '英超', '西甲']}
      />
    </div>
  ),

  UserAppBarTitle: () => (
    <div className="flex flex-col gap-8 bg-ground py-8">
      <AppBar wide title={<UserAppBarTitle expertId="3" focus={0} logo={logo} name="老陈说球" />} />
      <AppBar
        wide
        leadingColor="white"
        className="bg-brand"
        title={<UserAppBarTitle expertId="4" focus={0} logo={logo} name={longName} white />}
        actions={
          <button type="button" className="h-44 pr-16 text-14 text-white">
            更多
          </button>
        }
      />
    </div>
  ),
} satisfies Samples;
