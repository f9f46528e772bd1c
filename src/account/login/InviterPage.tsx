import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useController, usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { PageFrame } from '../../kit/PageFrame';
import { PageTitle } from '../../kit/PageTitle';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { InviterController } from './InviterController';

/** The argument of the profile editor, from which the page opens like any other. */
const fromProfile = 1;

/** Asks who has invited the user. After a first login it closes only with an answer or by skipping it. */
export default observer(function InviterPage() {
  const page = usePage();
  const controller = useController(() => new InviterController(page));
  const mayGoBack = page.args === fromProfile;

  useEffect(() => void (page.mayGoBack = () => mayGoBack), [page, mayGoBack]);

  return (
    <PageFrame barClass="bg-transparent" showLeading={mayGoBack}>
      <Scroller className="flex flex-col items-center px-28 pt-20 pb-[calc(20px+env(safe-area-inset-bottom))] *:shrink-0">
        <AssetImage name="inviter_header.png" />
        <PageTitle className="pt-20 font-medium text-20">输入邀请人</PageTitle>
        <p className="pt-6 text-14 text-faint">领取限时专属优惠</p>
        <input
          className="mt-28 h-48 w-full shrink-0 rounded-8 bg-white px-16 text-15 outline-none placeholder:text-faint"
          autoComplete="off"
          aria-label="邀请人名称"
          placeholder="输入邀请人名称-可不填"
          value={controller.inviter}
          onChange={event => controller.enter(event.target.value)}
        />
        <RoundedButton
          className="mt-28 h-48 w-full bg-brand text-16 text-white"
          onTap={() => void controller.onSubmit()}
        >
          确认
        </RoundedButton>
        {!mayGoBack && (
          <RoundedButton className="mt-8 h-48 w-full text-15 text-faint" onTap={() => controller.onJump()}>
            跳过
          </RoundedButton>
        )}
      </Scroller>
    </PageFrame>
  );
});
