import { Card } from '../../kit/Card';
import { PhotoGallery } from '../../kit/photo/PhotoGallery';
import { PhotoGrid } from '../../kit/photo/PhotoGrid';
import type { PhotoList } from '../../kit/photo/PhotoList';

/** Screenshots of what the expert has done so far. They can also be added while the review runs. */
export const ProofCard = ({ proofs }: { proofs: PhotoList }) => (
  <Card className="p-12 text-15">
    入驻平台证明截图
    <p className="mt-2 mb-10 text-13 text-faint">
      入驻其他平台证明截图或过往比赛分析作品{' '}
      <button
        type="button"
        className="touch-40 text-brand"
        onClick={() => void PhotoGallery.showOne({ asset: 'expert_apply_model.png' })}
      >
        查看示例
      </button>
    </p>
    <PhotoGrid photos={proofs} />
  </Card>
);
