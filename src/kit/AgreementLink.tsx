import { type Agreement, agreementUrl } from './agreements';
import { openWeb } from './openWeb';

interface Props {
  text: string;
  page: Agreement;
  className?: string;
}

/** Opens one of the agreement pages from within a text. */
export const AgreementLink = ({ text, page, className = 'text-brand' }: Props) => (
  <button
    type="button"
    className={`inline ${className}`}
    onClick={() => openWeb(agreementUrl(page), { longpress: true })}
  >
    {text}
  </button>
);
