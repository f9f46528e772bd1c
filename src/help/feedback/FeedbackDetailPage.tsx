import { breakable } from '../../kit/breakable';
import { NetworkImage } from '../../kit/NetworkImage';
import { PageFrame } from '../../kit/PageFrame';
import { PhotoGallery } from '../../kit/photo/PhotoGallery';
import { Scroller } from '../../kit/Scroller';
import type { FeedbackEntity } from './FeedbackEntity';

/** One piece of feedback with all that belongs to it. */
export default function FeedbackDetailPage({ args: feedback }: { args: FeedbackEntity }) {
  const { sentAt, state, typeName, suggest, photos, reply, answeredAt } = feedback;
  return (
    <PageFrame title="反馈详情" className="bg-white">
      <Scroller className="px-16 pt-16 pb-[calc(24px+env(safe-area-inset-bottom))] text-15">
        <p className="flex justify-between text-13 text-faint">
          <span>{sentAt}</span>
          {state}
        </p>
        <h2 className="mt-12 font-medium text-16">问题类型：{typeName}</h2>
        <h2 className="mt-16 font-medium text-16">问题描述</h2>
        <LongText text={suggest} />
        {photos.length > 0 && (
          <div className="mt-12 grid grid-cols-3 gap-6">
            {photos.map((photo, i) => (
              <button
                // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice
                key={i}
                type="button"
                aria-label={`图片${i + 1}`}
                onClick={() => void PhotoGallery.showOne({ url: photo })}
              >
                <NetworkImage src={photo} className="block aspect-square w-full rounded-4" />
              </button>
            ))}
          </div>
        )}
        {reply !== null && (
          <>
            <div className="mt-20 flex items-baseline justify-between border-line border-t-[0.5px] pt-16">
              <h2 className="font-medium text-16">处理结果</h2>
              <span className="text-13 text-faint">{answeredAt}</span>
            </div>
            <LongText text={reply} />
          </>
        )}
      </Scroller>
    </PageFrame>
  );
}

const LongText = ({ text }: { text: string | null }) => (
  <p className="wrap-anywhere mt-8 whitespace-pre-line text-justify text-sub leading-[1.6] tracking-[-0.8px]">
    {breakable(text ?? '')}
  </p>
);
