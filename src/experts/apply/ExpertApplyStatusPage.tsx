import type { ReactNode } from 'react';
import { rewriteTime } from '../../core/DateFormatUtils';
import { pages } from '../../core/pages';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { useLoad } from '../../kit/list/useLoad';
import { PageFrame } from '../../kit/PageFrame';
import { PageTitle } from '../../kit/PageTitle';
import { RoundedButton } from '../../kit/RoundedButton';
import { Scroller } from '../../kit/Scroller';
import { resourceList } from '../../resources/resourceList';
import { type ExpertApplyEntity, reviews } from './ExpertApplyEntity';
import { expertContact } from './expertContact';

/** How far the review of an application is, and what the user can do meanwhile. */
export default function ExpertApplyStatusPage({ args: application }: { args: ExpertApplyEntity }) {
  useLoad(resourceList('app_res_contact'));
  const { status, createTime } = application;
  const isUnderReview = status === reviews.pending || status === reviews.late;
  const isApproved = status === reviews.approved;
  const picture = isUnderReview ? 0 : isApproved ? 1 : 2;
  const edit = () => void pages.replace('/expert/apply', { args: application });

  const service = (
    <Button className="border border-brand" onTap={() => expertContact.copy('已复制客服微信号')}>
      客服微信
    </Button>
  );
  return (
    <PageFrame clear>
      <Scroller className="px-16 pt-8">
        <Card className="rounded-10 text-center text-16">
          <header className="flex h-197 flex-col items-center bg-brand pt-40 text-white">
            <AssetImage name={`expert_apply_status${picture}.png`} width={52} />
            <PageTitle className="mt-16 font-medium text-22">{['审核中', '审核通过', '审核未通过'][picture]}</PageTitle>
            {isUnderReview && <p className="mt-4 text-12">申请时间: {rewriteTime(createTime, 'yyyy-MM-dd HH:mm')}</p>}
          </header>
          <div className="flex flex-col items-center gap-20 text-balance px-30 pt-28 pb-40">
            {isUnderReview && (
              <>
                <p>入驻专员会在5个工作日内联系您，并告知您申请最终的结果。</p>
                {service}
                <p className="mt-8">您还可以通过上传其他证明图片，加速审核。</p>
                <Button className="border border-brand" onTap={edit}>
                  上传图片
                </Button>
              </>
            )}
            {isApproved && (
              <>
                <p>经评估，您的综合素质符合Morvane专家入驻标准，已正式成为平台专家。</p>
                {service}
              </>
            )}
            {status === reviews.refused && (
              <>
                <p>很遗憾，您的入驻申请未通过，如需再次申请，请联系客服后重新提交资料。</p>
                <div className="flex w-full justify-center gap-16">
                  {service}
                  <Button className="bg-brand text-white" onTap={edit}>
                    重新申请
                  </Button>
                </div>
              </>
            )}
          </div>
        </Card>
      </Scroller>
    </PageFrame>
  );
}

const Button = ({ className, children, onTap }: { className: string; children: ReactNode; onTap: () => void }) => (
  <RoundedButton className={`h-44 w-140 min-w-0 rounded-8 text-16 ${className}`} onTap={onTap}>
    {children}
  </RoundedButton>
);
