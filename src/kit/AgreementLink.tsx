import { settings } from '../platform/settings';
import { openWeb } from './openWeb';

interface Props {
  text: string;
  page: 'serviceAgreement' | 'privacyPolicy' | 'share' | 'payPolicy';
  className?: string;
}

/** Opens one of the agreement pages from within a text. */
export const AgreementLink = ({ text, page, className = 'text-brand' }: Props) => (
  <button
    type="button"
    className={`inline ${className}`}
    onClick={() => openWeb(`${settings.agreementUrl}/html/${page}.html`, { longpress: true })}
  >
    {text}
  </button>
);
