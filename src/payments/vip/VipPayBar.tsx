import { observer } from 'mobx-react-lite';
import { useFound } from '../../core/PageStackView';
import { choosePackage } from '../page/PackageChoice';
import { goldButton } from './goldButton';
import { VipCenterController } from './VipCenterController';
import type { VipPriceEntity } from './VipInfoEntity';

const priceLine = ({ price, name }: VipPriceEntity) =>
  price === '0球币' ? '限时免费' : `${price}/${name?.replaceAll('包', '') ?? ''}`;

/** Floats over the page with the chosen package. */
export const VipPayBar = observer(() => {
  const center = useFound(VipCenterController);
  const { chosen, prices } = center;
  return (
    <div className="absolute inset-x-12 bottom-[calc(16px+env(safe-area-inset-bottom))] flex h-48 overflow-clip rounded-full bg-[linear-gradient(90deg,#3a2a20_80%,#f8d486_80%)] text-[#fbe7ba] shadow-card">
      <p className="min-w-0 flex-1 self-center truncate pl-20 text-15">
        {chosen ? chosen.price && priceLine(chosen) : prices.length > 0 && choosePackage}
      </p>
      <button
        type="button"
        className={`w-132 font-medium text-16 [clip-path:polygon(0_100%,14px_0,100%_0,100%_100%)] ${goldButton}`}
        onClick={() => void center.toPay()}
      >
        {center.payText}
      </button>
    </div>
  );
});
