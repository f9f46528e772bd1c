import { observer } from 'mobx-react-lite';
import { container } from '../../core/Container';
import { AgreementBox } from '../../kit/AgreementBox';
import { AgreementLink } from '../../kit/AgreementLink';
import { useLoad } from '../../kit/list/useLoad';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { TextCell } from '../../kit/settings/SettingCells';
import { SettingsCard } from '../../kit/settings/SettingsCard';
import { BannerCarousel } from '../../resources/banner/BannerCarousel';
import { ResourceEntity } from '../../resources/ResourceEntity';
import { resourceList } from '../../resources/resourceList';
import type { ExpertApplyController } from './ExpertApplyController';
import { expertContact } from './expertContact';
import { IdentityCard } from './IdentityCard';
import { ProfileCard } from './ProfileCard';
import { ProofCard } from './ProofCard';

/** All that an application tells, and the button that files it. */
export const ExpertApplyForm = observer(({ apply }: { apply: ExpertApplyController }) => {
  const { wechat, isLocked } = apply.draft;
  return (
    <>
      <Scroller className="flex flex-col gap-8 p-8 *:shrink-0">
        <Banner />
        <ProfileCard apply={apply} />
        <IdentityCard apply={apply} />
        <ProofCard proofs={apply.proofs} />
        <SettingsCard>
          <TextCell
            title="联系微信"
            hint="请输入正确的微信号，以便与您联系"
            text={wechat}
            onText={wechat => apply.enter({ wechat })}
            enabled={!isLocked}
          />
        </SettingsCard>
        <p className="flex h-40 items-center justify-center text-13 text-sub">
          <AgreementBox text="我已阅读并同意" agreed={apply.agrees} onTap={apply.toggleAgreement} />
          <AgreementLink text="《自媒体协议》" page="selfmediaPolicy" />
        </p>
        <Service />
      </Scroller>
      <footer className="shrink-0 bg-white p-8 pb-[calc(8px+env(safe-area-inset-bottom))]">
        <RoundedButton className="h-48 w-full rounded-8 bg-brand text-16 text-white" onTap={() => void apply.apply()}>
          提交申请
        </RoundedButton>
      </footer>
    </>
  );
});

const Banner = observer(() => {
  const banner = container.find('AppResourceService').expertApplyBanner;
  if (!banner) return null;
  // What lies over the picture is its content: the title only names its place.
  const shown = new ResourceEntity({ ...banner, title: banner.content });
  return <BannerCarousel carousels={[shown]} aspectRatio={343 / 160} radius={8} showTitle />;
});

const Service = observer(() => {
  useLoad(resourceList('app_res_contact'));
  return (
    <div className="pb-16 text-center text-13 text-faint leading-24">
      <p>工作时间：周一至周五 8:30至17:30</p>
      <p>
        入驻客服微信：{expertContact.wechat}
        <button type="button" className="touch-40 ml-6 text-[#2766d6]" onClick={() => expertContact.copy('已复制')}>
          复制
        </button>
      </p>
    </div>
  );
});
