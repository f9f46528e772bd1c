import type { ZqListEntity } from '../../../entity/match/ZqListEntity';
import { ZqMatchApi } from '../../../server/api/ZqMatchApi';
import { MatchListBase } from './MatchListBase';

declare module '../../../core/Container' {
  interface Registry {
    ZqMatchListController: ZqMatchListController;
  }
}

const calls = {
  all: ZqMatchApi.getZqAllList,
  begin: ZqMatchApi.getZqMatchBeginList,
};

export type ZqMatchType = keyof typeof calls;

/** A list of football matches. */
export class ZqMatchListController extends MatchListBase<ZqListEntity> {
  constructor(
    readonly matchType: ZqMatchType,
    readonly tag: string,
  ) {
    super();
  }

  protected fetch(known: readonly ZqListEntity[]) {
    return calls[this.matchType](known);
  }

  /** The lottery number that the cell shows. */
  getTicketName({ jcMatchNo, dcMatchNo, sfcMatchNo }: ZqListEntity) {
    return jcMatchNo ?? dcMatchNo ?? sfcMatchNo ?? '';
  }
}
