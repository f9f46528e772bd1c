import { integer, record, text, truth } from '../core/record';

/** Whether a model is open to the user, and until when it is or was. */
export class AiOpenStateEntity extends record({ endTime: text, isOpen: integer }) {}

/** An AI model as a product. */
export class AiModuleEntity extends record({
  info: text,
  logo: text,
  name: text,
  openView: AiOpenStateEntity,
  /** The route of its page. */
  page: text,
  price: text,
  priceOld: text,
  sales: text,
  tag: text,
  type: integer,
  /** Whether it needs a newer version of the app. */
  upgrade: truth,
}) {}
