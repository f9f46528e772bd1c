/*
 * Samples of the small shared views, each in the states that are easily broken: long titles,
 * missing pictures, other colours, old dates. `KitPage` renders every entry under its key, in the
 * order given here. Views that leave their state to the caller are wrapped in a small component
 * that holds it, so they can be tried by hand. The pictures that should load are drawn in the code
 * or come with the app.
 */
import { useState } from 'react';
import { AgreementBox } from '../src/kit/AgreementBox';
import { AgreementLink } from '../src/kit/AgreementLink';
import { AppBar } from '../src/kit/AppBar';
import { AssetImage } from '../src/kit/AssetImage';
import { Card } from '../src/kit/Card';
import { NetworkImage } from '../src/kit/NetworkImage';
import { SideScroller } from '../src/kit/SideScroller';
import { Switch } from '../src/kit/Switch';
import { MatchListBottomBar } from '../src/matches/list/MatchListBottomBar';
import { MatchListGroupHeader } from '../src/matches/list/MatchListGroupHeader';
import type { Samples } from './KitPage';

/**
 * Taken once when the module loads, so the first group header stands for today.
 */
const now = new Date();
/**
 * Three wide and two high, so that a square or round frame shows how the picture is fitted into
 * it. The `#` of the colours has to be encoded, or it would end the data address.
 */
const photo = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 2"><path fill="#69c" d="M0 0h3v2H0z"/><path fill="#fc6" d="M0 2 1 1l1 1Z"/></svg>')}`;

/**
 * `Switch` takes `on` from outside. Without this state a tap would change nothing on the page.
 */
function Sounds() {
  const [on, setOn] = useState(true);
  return <Switch label="声音" on={on} onChange={() => setOn(!on)} />;
}

function Agreement() {
  // Starts unticked, so both looks of the box can be seen with one tap.
  const [agreed, setAgreed] = useState(false);
  return (
    <p className="flex px-16">
      <AgreementBox text="已阅读并同意" agreed={agreed} onTap={() => setAgreed(!agreed)} />
      <AgreementLink text="《用户服务协议》" page="serviceAgreement" />
    </p>
  );
}

export default {
  // A short title, one that is too long for a phone beside a button, and a dark bar whose arrow
  // has to turn white with the text.
  AppBar: () => (
    <div className="flex flex-col gap-8 bg-ground py-8">
      <AppBar title="设置" />
      <AppBar
        title="二〇二六赛季全国青少年足球超级联赛总决赛"
        actions={
          <button type="button" className="h-44 px-16 text-14">
            保存
          </button>
        }
      />
      <AppBar title="深色页面" leadingColor="white" className="bg-ink text-white" />
    </div>
  ),

  // The second card replaces the corners, the colour and the shadow through `className`, which
  // shows whether such classes win over the card's own.
  Card: () => (
    <div className="flex gap-10 bg-ground p-16">
      <Card className="flex-1 p-12">Card</Card>
      <Card className="flex-1 rounded-4 bg-[#feecec] p-12 shadow-none">rounded-4 shadow-none</Card>
    </div>
  ),

  // `whitespace-nowrap` keeps the headings on one line, wider than a phone, so there is something
  // to scroll.
  SideScroller: () => (
    <SideScroller className="mx-16 rounded-8 bg-white">
      <p className="whitespace-nowrap p-12">排名 球队 已赛 胜 平 负 进球 失球 净胜球 积分 主场 客场 近五场 最近连胜</p>
    </SideScroller>
  ),

  // The same file appears in two sizes and tints, beside a picture that keeps its own colours.
  AssetImage: () => (
    <div className="flex items-center gap-16 px-16">
      <AssetImage name="match_icon_jinqiu.png" width={24} alt="进球" />
      <AssetImage name="close.png" width={24} tint="var(--color-brand)" />
      <AssetImage name="close.png" width={14} tint="var(--color-faint)" />
    </div>
  ),

  // Goes through the sources in turn: a picture that loads, an address that leads to none, and
  // `null`. The last two name a `fallback`, so the pictures for both kinds of failure can be
  // compared with the samples that name none.
  NetworkImage: () => (
    <div className="flex items-center gap-8 px-16">
      <NetworkImage src={photo} className="size-50" />
      <NetworkImage src={photo} className="size-50 rounded-full" />
      <NetworkImage src="/missing.png" className="size-50" />
      <NetworkImage src={null} className="size-50 rounded-full" />
      <NetworkImage src={null} fallback="zq_placeholder.png" className="size-50" />
      <NetworkImage src="/missing.png" fallback="lq_placeholder.png" className="h-32 w-24" />
    </div>
  ),

  Switch: () => (
    <div className="px-16">
      <Sounds />
    </div>
  ),

  AgreementBox: Agreement,

  // Months count from 0, so the second date is 5 March 2026 and the third 1 January 1999. Along
  // with today they show a near and a far date.
  MatchListGroupHeader: () => (
    <>
      <MatchListGroupHeader date={now} />
      <MatchListGroupHeader date={new Date(2026, 2, 5)} />
      <MatchListGroupHeader date={new Date(1999, 0, 1)} />
    </>
  ),

  // The box is `relative` and has a height of its own, so a bar that is placed absolutely stays
  // within its sample. The handlers do nothing, as there is no selection to reset or close.
  MatchListBottomBar: () => (
    <div className="relative h-60">
      <MatchListBottomBar count={3} onClose={() => {}} onReset={() => {}} />
    </div>
  ),
} satisfies Samples;
