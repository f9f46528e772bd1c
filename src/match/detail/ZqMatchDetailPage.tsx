import { useController, usePage } from '../../core/PageStackView';
import { DetailPage } from './DetailPage';
import { footballDetail } from './footballDetail';
import { MatchDetailController } from './MatchDetailController';

/** The page of a football match. */
export default function ZqMatchDetailPage({ args: id }: { args: number }) {
  const { params } = usePage();
  return <DetailPage match={useController(() => new MatchDetailController(footballDetail, id, params))} />;
}
