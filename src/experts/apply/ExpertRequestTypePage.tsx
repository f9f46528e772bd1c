import { User } from '../../account/User';
import { Failure, nothingIfRefused } from '../../core/Failure';
import { oneAtATime } from '../../core/oneAtATime';
import { usePage } from '../../core/PageStackView';
import { pages } from '../../core/pages';
import { waitFor } from '../../core/waitFor';
import { Block } from '../../kit/Block';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { ApplyApi } from './ApplyApi';

const kinds = [
  ['个人入驻', '适合熟悉足球、篮球的个人申请成为作者和球迷分享比赛的理解以及赛果预测。'],
  ['企业/网媒', '适合报纸、杂志、电视、电台或企业公司等分支机构相关品牌、产品和服务。'],
  ['MCN机构', '适合MCN机构，拥有行业知名账户以及拥有体育行业超强影响力机构入驻。'],
] as const;

/** Leads to the form, or to the review of what has been filed with it. */
const applyInPerson = oneAtATime((signal: AbortSignal) =>
  User.needLogin(async () => {
    const ask = () => nothingIfRefused(ApplyApi.expertApplyInfo({ quiet: true }));
    const application = await waitFor(signal, '加载失败，请检查网络', ask);
    if (application instanceof Failure) return;
    if (application) void pages.push('/expert/apply/success', { args: application });
    else void pages.push('/expert/apply');
  }),
);

const showInvitation = (kind: string) =>
  void pages.show('', { load: () => import('./InvitationOnlyPage') }, { args: `${kind}入驻` });

/** The kinds of experts that there are. Only persons can apply in the app. */
export default function ExpertRequestTypePage() {
  const { signal } = usePage();
  return (
    <PageFrame title="入驻中心">
      <Scroller className="flex flex-col gap-16 p-16 *:shrink-0">
        {kinds.map(([kind, description], i) => (
          <Block
            key={kind}
            backImg="expert_apply_red.png"
            className="flex min-h-150 flex-col items-center justify-center px-24 py-20 text-center text-white"
            onTap={() => (i === 0 ? void applyInPerson(signal) : showInvitation(kind))}
          >
            <h2 className="font-medium text-18">{kind}</h2>
            <p className="mt-8 text-balance text-14">{description}</p>
            <span className="mt-14 rounded-4 bg-white px-12 py-4 font-medium text-14 text-brand">立即申请</span>
          </Block>
        ))}
      </Scroller>
    </PageFrame>
  );
}
