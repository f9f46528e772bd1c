import { PageTitle } from '../../kit/PageTitle';
import PlanFormView from './PlanFormView';

/** The plan forms on a page of their own, which has no bar. */
export default function PlanFormPage() {
  return (
    <div className="h-full bg-ground pt-[env(safe-area-inset-top)]">
      <PageTitle>计划单</PageTitle>
      <PlanFormView />
    </div>
  );
}
