import { integer, listOf, record, text } from '../core/record';
import { AiModuleEntity } from './AiModuleEntity';

/** What a model does for its users. */
export class AiTypeEntity extends record({
  hidden: integer,
  id: integer,
  info: text,
  infoDetail: text,
  logo: text,
  name: text,
  notice: text,
  page: text,
  sort: integer,
  upgrade: integer,
}) {}

/** What a model costs for some days. */
export class AiPriceEntity extends record({
  content: text,
  days: text,
  id: integer,
  aiId: integer,
  /** With its unit, such as "38球币". */
  price: text,
  tag: text,
}) {}

/** A model for sale, with its packages. */
export class AiPayInfoEntity extends record({
  aiTypeArray: listOf(AiTypeEntity),
  appModuleRsp: AiModuleEntity,
  priceArray: listOf(AiPriceEntity),
}) {}
