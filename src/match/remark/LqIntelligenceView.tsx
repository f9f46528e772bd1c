import { basketballRemark } from './basketballRemark';
import { ImportantPoints } from './ImportantPoints';
import { MissingPlayers } from './MissingPlayers';
import { RemarkPage } from './RemarkPage';

/** The tab 情报 of a basketball match. */
export default function LqIntelligenceView() {
  return (
    <RemarkPage sport={basketballRemark}>
      {report => (
        <>
          <MissingPlayers report={report} sport={basketballRemark} />
          <ImportantPoints report={report} />
        </>
      )}
    </RemarkPage>
  );
}
