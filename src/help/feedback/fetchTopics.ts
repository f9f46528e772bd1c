import { Failure } from '../../core/Failure';
import type { How } from '../../core/Load';
import { HelpApi } from '../HelpApi';
import { FeedbackTopicEntity } from './FeedbackTopicEntity';

const reasons = ['疑似抄袭他人方案', '方案内容与推荐比赛不符', '方案内容与推荐结果不符'];

/** What the user can write about: the categories of the server, or the reasons why to report something. */
export async function fetchTopics(reportInfo: string | null, how: How) {
  const types = await HelpApi.getFeedbackType(how);
  if (types instanceof Failure) return types;
  if (reportInfo === null) return types.map(({ id, name }) => new FeedbackTopicEntity({ id, name }));
  const reports = types.find(({ name }) => name === '方案举报');
  return reports ? reasons.map(name => new FeedbackTopicEntity({ id: reports.id, name, reportInfo })) : [];
}
