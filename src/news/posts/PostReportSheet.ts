import { NewsApi, supports } from '../NewsApi';
import { report } from '../report';

export const PostReportSheet = {
  /** Lets the user tell the server what is wrong with a post. */
  reportPost: (id: number) => report(reason => NewsApi.newsSupport(id, supports.report, reason)),
};
