import { checkConsole, watchConsole } from './console';

// For the tests of the phone side, which have no simulated phone to set up.
watchConsole();
afterEach(checkConsole);
