import { SecretInfoCell } from '../../intelligence/SecretInfoCell';
import type { SecretInfoEntity } from '../../intelligence/SecretInfoEntity';
import { RemarkSection } from './RemarkSection';

/** The reports from overseas: one lock for all that the user may not read, and the others in full. */
export function OverseasReports({ reports }: { reports: readonly SecretInfoEntity[] }) {
  if (!reports.length) return null;
  const readable = reports.filter(({ canRead }) => canRead);
  const lockCount = reports.length - readable.length;
  return (
    <RemarkSection icon="secret" title="海外情报">
      <div className="flex flex-col gap-8">
        {lockCount > 0 && <SecretInfoCell inMatch lockCount={lockCount} />}
        {readable.map((report, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a report has no id
          <SecretInfoCell key={i} inMatch entity={report} />
        ))}
      </div>
    </RemarkSection>
  );
}
