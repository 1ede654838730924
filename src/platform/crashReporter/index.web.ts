export { crashReporter, RNBugTrackerDataProvider } from './simulated';
