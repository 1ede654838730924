import { setGlobalErrorHandler } from '@/platform/globalErrors';
import { recordCustomError } from '@/services/recordCustomError';

// An uncaught error never ends the app.
setGlobalErrorHandler(recordCustomError);
