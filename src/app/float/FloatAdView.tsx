import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AssetImage } from '../../kit/AssetImage';
import type { ResourceEntity } from '../../resources/ResourceEntity';
import { floatAd } from './floatAd';

/** The ad of the page on show, at its right edge. */
export const FloatAdView = observer(() => floatAd.current && <Ad key={floatAd.current.imgUrl} ad={floatAd.current} />);

function Ad({ ad }: { ad: ResourceEntity }) {
  const [failed, setFailed] = useState(!ad.imgUrl);
  const name = ad.title || '广告';
  return (
    <div className="pointer-events-none absolute right-8 bottom-160 flex flex-col items-end *:pointer-events-auto">
      <button
        type="button"
        data-closer
        aria-label={`关闭${name}`}
        className="flex size-40 items-end justify-end"
        onClick={() => floatAd.close()}
      >
        <AssetImage name="search_close.png" width={16} />
      </button>
      {failed ? (
        <span className="size-60" />
      ) : (
        <button type="button" aria-label={name} className="size-60" onClick={() => floatAd.open()}>
          <img src={ad.imgUrl!} alt="" className="size-full object-cover" onError={() => setFailed(true)} />
        </button>
      )}
    </div>
  );
}
