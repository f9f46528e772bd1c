import { observer } from 'mobx-react-lite';
import { Card } from '../../kit/Card';
import { NetworkImage } from '../../kit/NetworkImage';
import { LoadingWidget } from '../../kit/state/LoadingWidget';
import { resourceList, resourcesIn } from '../../resources/resourceList';
import { FadingAppBarScaffold } from '../../resources/scaffold/FadingAppBarScaffold';
import { AiTypeUtils } from '../AiTypeUtils';

const examples = 'app_ai_example';

/** Shows how to read what a model says. */
export default observer(function AiExamplePage({ args }: { args: string | null }) {
  const label = AiTypeUtils.getLabel(args ?? '');
  const example = resourcesIn(examples).find(({ button }) => button === label);
  return (
    <FadingAppBarScaffold bannerKey={`${label}_example`} title={AiTypeUtils.getTitle(args)}>
      <LoadingWidget load={resourceList(examples)} data={example}>
        {() => (
          <Card className="mx-8 my-12">
            <NetworkImage src={example!.imgUrl} alt="示例" className="h-auto min-h-200 w-full" />
          </Card>
        )}
      </LoadingWidget>
    </FadingAppBarScaffold>
  );
});
