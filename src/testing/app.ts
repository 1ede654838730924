// All that a test needs of this folder; README.md shows how.
export { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
export { changeTenant } from './changeTenant';
export { allowConsole, expectConsole } from './console';
export { draw, drawHook } from './draw';
export { changeFeatures } from './features';
export { followLinks } from './links';
export { currentRoute, goBack, goTo, openApp } from './openApp';
export { pass, sentInputs, sentVariables, servers, settled } from './settled';
export { startApp, state, tracked, trackedExtras, trackedNames } from './startApp';
export { answer, leaveAndReturn, press, type } from './user';
