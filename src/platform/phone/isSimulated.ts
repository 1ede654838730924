import { Platform } from 'react-native';

/** Browsers and tests have no phone under them. */
export const isSimulated: boolean = Platform.OS === 'web' || process.env.JEST_WORKER_ID !== undefined;
