import { PageStack } from './PageStack';

/** The app's pages, dialogs and sheets. */
export const pages = new PageStack();
