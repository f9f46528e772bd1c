import { ConfirmDialog } from './ConfirmDialog';

export const DialogUtils = {
  /** Asks a question in one line. */
  alertQuery: (title: string) => ConfirmDialog.alert(title),
};
