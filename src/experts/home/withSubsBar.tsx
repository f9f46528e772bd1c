import { observer } from 'mobx-react-lite';
import { SubsBar, underSubsBar } from '../../subscriptions/SubsBar';
import { useHome } from './UserHomeController';

const Bar = observer(() => (
  <div className="mx-8 mb-[calc(32px+env(safe-area-inset-bottom))]">
    <SubsBar expertId={useHome().data?.expertId ?? ''} />
  </div>
));

/** Lets the invitation to subscribe float over the list of a tab. */
export const withSubsBar = { floating: <Bar />, bodyClass: underSubsBar };
