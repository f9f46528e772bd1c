import { pages } from '../core/pages';
import { settings } from '../platform/settings';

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
    onClick={() => {
      const url = `${settings.agreementUrl}/html/${page}.html`;
      void pages.push('/webview', { args: { title: '', url, longpress: true } });
    }}
  >
    {text}
  </button>
);
