import { RefreshHandle } from '../../kit/list/RefreshHandle';
import { PartsController } from '../../kit/tabs/PartsController';
import { FeatureSwitches } from '../../resources/FeatureSwitches';
import { DataCentreController } from './DataCentreController';

declare module '../../core/Container' {
  interface Registry {
    DataTabController: DataTabController;
  }
}

const parts = [
  { key: 'ai', name: 'AI' },
  { key: 'record', name: '数据' },
] as const;

/** The bottom tab 数据: the data centre and, if the server wants, the AI models before it. */
export class DataTabController extends PartsController<(typeof parts)[number]> {
  readonly models = new RefreshHandle(async () => {});
  readonly centre = new DataCentreController();

  constructor() {
    super(parts.filter(({ key }) => key !== 'ai' || FeatureSwitches.ai));
  }

  doRefresh = () => (this.current.key === 'ai' ? this.models.refresh() : this.centre.doRefresh());
}
