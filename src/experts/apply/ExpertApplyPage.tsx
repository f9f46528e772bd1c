import { observer } from 'mobx-react-lite';
import { LoginFirst } from '../../account/LoginFirst';
import { useController, usePage } from '../../core/PageStackView';
import { PageFrame } from '../../kit/PageFrame';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { ExpertApplyController } from './ExpertApplyController';
import { ExpertApplyForm } from './ExpertApplyForm';

/** Where users apply to become experts. */
export default observer(function ExpertApplyPage({ args }: { args: unknown }) {
  const page = usePage();
  const apply = useController(() => new ExpertApplyController(args, page));
  const { filed } = apply;
  return (
    <PageFrame title="申请认证" clear>
      <LoginFirst>
        <LoadingWidget load={filed}>{() => <ExpertApplyForm apply={apply} />}</LoadingWidget>
      </LoginFirst>
    </PageFrame>
  );
});
