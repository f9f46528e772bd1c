import { observer } from 'mobx-react-lite';
import { Card } from '../../kit/Card';
import { NetworkImage } from '../../kit/NetworkImage';
import { FadingAppBarScaffold } from '../../resources/scaffold/FadingAppBarScaffold';
import { useResources } from '../../resources/useResources';
import { AiTypeUtils } from '../AiTypeUtils';

/** Shows how to read what a model says. */
export default observer(function AiExamplePage({ args }: { args: string | null }) {
  const label = AiTypeUtils.getLabel(args ?? '');
  const example = useResources('app_ai_example', label)[0];
  return (
    <FadingAppBarScaffold bannerKey={`${label}_example`} title={AiTypeUtils.getTitle(args)}>
      {example && (
        <Card className="mx-8 my-12">
          <NetworkImage src={example.imgUrl} alt="示例" className="h-auto min-h-200 w-full" />
        </Card>
      )}
    </FadingAppBarScaffold>
  );
});
