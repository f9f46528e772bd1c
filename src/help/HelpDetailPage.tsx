import { HtmlText } from '../kit/HtmlText';
import { PageFrame } from '../kit/PageFrame';
import { Scroller } from '../kit/Scroller';
import type { HelpQuestionEntity } from './HelpQuestionEntity';

/** A question with its answer. */
export default function HelpDetailPage({ args: question }: { args: HelpQuestionEntity | null }) {
  return (
    <PageFrame title="问题详情" className="bg-white">
      <Scroller className="px-16 pt-16 pb-[calc(24px+env(safe-area-inset-bottom))]">
        <h2 className="font-medium text-18 wrap-anywhere">{question?.title}</h2>
        <HtmlText
          html={question?.content}
          gap={12}
          photos
          className="mt-8 text-15 text-[#444] leading-[1.6] tracking-[-0.5px] [&_a]:text-[#2766d6]"
        />
      </Scroller>
    </PageFrame>
  );
}
