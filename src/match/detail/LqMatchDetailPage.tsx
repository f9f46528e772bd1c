import { useController, usePage } from '../../core/PageStackView';
import { basketballDetail } from './basketballDetail';
import { DetailPage } from './DetailPage';
import { MatchDetailController } from './MatchDetailController';

/** The page of a basketball match. */
export default function LqMatchDetailPage({ args: id }: { args: number }) {
  const { params } = usePage();
  return <DetailPage match={useController(() => new MatchDetailController(basketballDetail, id, params))} />;
}
