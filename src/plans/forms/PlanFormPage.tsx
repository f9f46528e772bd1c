import PlanFormView from './PlanFormView';

/** The plan forms on a page of their own, which has no bar. */
export default function PlanFormPage() {
  return (
    <div className="h-full bg-ground pt-[env(safe-area-inset-top)]">
      <h1 className="sr-only">计划单</h1>
      <PlanFormView />
    </div>
  );
}
