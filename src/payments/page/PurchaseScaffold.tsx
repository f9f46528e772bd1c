import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import type { Load } from '../../core/Load';
import { usePage } from '../../core/PageStackView';
import { waitForLoad } from '../../core/waitForLoad';
import { AssetImage } from '../../kit/AssetImage';
import { Card } from '../../kit/Card';
import { PageFrame } from '../../kit/PageFrame';
import { Scroller } from '../../kit/Scroller';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { type Package, PackageCards } from './PackageCards';
import type { PackageChoice } from './PackageChoice';
import { PurchaseBar } from './PurchaseBar';
import { PurchaseNotes } from './PurchaseNotes';
import { type PackageLook, packageLooks } from './packageLooks';

interface Props {
  title: string;
  look?: PackageLook;
  /** The picture behind the top of the page. */
  background?: string;
  /** What brings the packages. */
  load: Load;
  packages: readonly Package[];
  choice: PackageChoice<{ id: number | null }>;
  /** Stands over the packages in their card. */
  benefits?: ReactNode;
  /** The notes of the server, and what they are called. */
  notes: { tipKey: string; title?: string };
  /** Buys the chosen package. */
  onPay: () => unknown;
  /** Cards over that of the packages: what is sold. */
  children?: ReactNode;
}

/** A page that sells something for a time: what it is, its packages, what to know, and the way to pay. */
export const PurchaseScaffold = observer((props: Props) => {
  const { title, look = 'red', background, load, packages, choice, benefits, notes, onPay, children } = props;
  const { signal } = usePage();
  // Whoever taps before the packages are there sees that they come, and what they cost.
  const pay = () => (packages.length ? choice.take() && onPay() : waitForLoad(signal, load));
  return (
    <PageFrame
      title={<span className={packageLooks[look].heading}>{title}</span>}
      barClass="bg-transparent"
      footer={<PurchaseBar item={packages[choice.index]} look={look} onPay={() => void pay()} />}
    >
      {background && <AssetImage name={background} className="absolute inset-x-0 top-0 -z-1 w-full" />}
      <Scroller className="flex flex-col gap-8 px-8 pt-8 pb-24">
        {children}
        <LoadingWidget
          load={load}
          data={packages.length}
          loadingView={<div role="status" aria-label="加载中" className="shimmer h-160 shrink-0 rounded-8 bg-line" />}
          emptyView={null}
        >
          {() => (
            <Card className="shrink-0 p-14">
              {benefits}
              <PackageCards
                packages={packages}
                chosen={choice.index}
                onChoose={index => choice.choose(index)}
                look={look}
              />
            </Card>
          )}
        </LoadingWidget>
        {/* The packages would push them away. */}
        <div className={load.phase === 'loading' ? 'hidden' : 'contents'}>
          <PurchaseNotes {...notes} look={look} />
        </div>
      </Scroller>
    </PageFrame>
  );
});
