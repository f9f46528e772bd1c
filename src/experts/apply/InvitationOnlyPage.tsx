import { observer } from 'mobx-react-lite';
import { usePage } from '../../core/PageStackView';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { useLoad } from '../../kit/list/useLoad';
import { PageFrame } from '../../kit/PageFrame';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { resourceList } from '../../resources/resourceList';
import { expertContact } from './expertContact';

/** Tells companies and agencies how to get invited. */
export default observer(function InvitationOnlyPage() {
  const { args: title } = usePage<string>();
  useLoad(resourceList('app_res_contact'));
  return (
    <PageFrame title={title} className="bg-[#f7f7f7]">
      <Scroller className="px-16 py-20">
        <div className="rounded-10 bg-brand p-20 text-center text-14 text-white leading-24">
          <p>目前该渠道仅限平台邀请加入，</p>
          <p>如有疑问请咨询Morvane客服。</p>
        </div>
        <Card className="mt-16 flex flex-col items-center rounded-10 px-16 py-24">
          <h2 className="font-medium text-16">专家客服微信</h2>
          <AssetImage name="vtl_logo.png" width={60} height={60} className="mt-16" />
          <p className="mt-12 min-h-20 text-14 text-sub">{expertContact.wechat}</p>
          <RoundedButton
            className="mt-16 h-44 bg-brand px-32 text-16 text-white"
            onTap={() => expertContact.copy('已复制微信号')}
          >
            复制微信号
          </RoundedButton>
        </Card>
      </Scroller>
    </PageFrame>
  );
});
