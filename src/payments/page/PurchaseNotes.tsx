import { observer } from 'mobx-react-lite';
import { Card } from '../../kit/Card';
import { CustomerServiceSheet } from '../../resources/CustomerServiceSheet';
import { useResources } from '../../resources/useResources';
import { type PackageLook, packageLooks } from './packageLooks';

interface Props {
  title?: string;
  /** Names the notes in the server's list. */
  tipKey: string;
  look?: PackageLook;
}

/** What to know before a purchase. Without notes it takes no room. */
export const PurchaseNotes = observer(({ title = '购买须知', tipKey, look = 'red' }: Props) => {
  if (!useResources('app_res_tips', tipKey)[0]?.content) return null;
  return (
    <Card className="shrink-0 p-14">
      <h2 className={`mb-8 font-medium text-16 ${packageLooks[look].heading}`}>{title}</h2>
      <CustomerServiceSheet tipKey={tipKey} className="text-14 text-sub leading-[1.6]" />
    </Card>
  );
});
