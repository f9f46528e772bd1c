import { observer } from 'mobx-react-lite';
import { AssetImage } from '../../kit/AssetImage';
import type { MatchDetailController } from './MatchDetailController';

/** How high the round corners of the tabs are, beside which the header shows. */
const corner = 12;

/** Who plays whom, and how it stands. It keeps its place and fades while the tabs slide over it. */
export const DetailHeader = observer(({ match: { sport, head } }: { match: MatchDetailController }) => (
  <div className="overflow-clip bg-brand" style={{ marginBottom: -corner }}>
    <div className="fold-still">
      <div className="fold-out relative text-white" style={{ paddingBottom: corner }}>
        <AssetImage name="zq_detail_header.png" className="absolute inset-x-0 top-0 w-full max-w-none" />
        <div
          className="relative flex box-content pt-[calc(56px+env(safe-area-inset-top))]"
          style={{ height: sport.headerHeight - 56 }}
        >
          <sport.Header head={head.value} />
        </div>
      </div>
    </div>
  </div>
));
