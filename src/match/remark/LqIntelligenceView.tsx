import { basketball } from './basketball';
import { ImportantPoints } from './ImportantPoints';
import { MissingPlayers } from './MissingPlayers';
import { RemarkPage } from './RemarkPage';

/** The tab 情报 of a basketball match. */
export default function LqIntelligenceView() {
  return (
    <RemarkPage sport={basketball}>
      {report => (
        <>
          <MissingPlayers report={report} sport={basketball} />
          <ImportantPoints report={report} />
        </>
      )}
    </RemarkPage>
  );
}
