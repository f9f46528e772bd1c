import { settings } from '../platform/settings';

export type Agreement =
  'serviceAgreement' | 'privacyPolicy' | 'share' | 'payPolicy' | 'selfmediaPolicy' | 'less18Policy';

export const agreementUrl = (page: Agreement) => `${settings.agreementUrl}html/${page}.html`;
