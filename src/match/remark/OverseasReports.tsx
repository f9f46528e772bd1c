import { SecretInfoCell } from '../../intelligence/SecretInfoCell';
import type { SecretInfoEntity } from '../../intelligence/SecretInfoEntity';
import { RemarkSection } from './RemarkSection';

interface Props {
  reports: readonly SecretInfoEntity[];
  /** Called when the user comes back from where they are sold. */
  onBack: () => void;
}

/** The reports from overseas: one lock for all that the user may not read, and the others in full. */
export function OverseasReports({ reports, onBack }: Props) {
  if (!reports.length) return null;
  const readable = reports.filter(({ canRead }) => canRead);
  const lockCount = reports.length - readable.length;
  return (
    <RemarkSection icon="secret" title="海外情报">
      <div className="flex flex-col gap-8">
        {lockCount > 0 && <SecretInfoCell inMatch lockCount={lockCount} onBack={onBack} />}
        {readable.map((report, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a report has no id
          <SecretInfoCell key={i} inMatch entity={report} onBack={onBack} />
        ))}
      </div>
    </RemarkSection>
  );
}
