import { rowsOf } from '../../core/readRows';
import { truth } from '../../core/record';
import { stored } from '../../platform/stored';
import { ErrorInfoEntity } from './ErrorInfoEntity';

/** The newest 100 uncaught errors, oldest first, and whether new ones show as toasts, which is off at every start. */
export const errorLog = stored({ errorInfo: rowsOf(ErrorInfoEntity), showErrorToast: truth });

export function keepError(error: ErrorInfoEntity) {
  errorLog.errorInfo = [...(errorLog.errorInfo ?? []), error].slice(-100);
}
