const untranspiled = [
  '(jest-)?react-native[^/]*',
  '@react-native/.*',
  '@react-native-async-storage/.*',
  'expo[^/]*',
  '@expo/.*',
  '@react-navigation/.*',
  '@noble/.*',
  'lucide-react-native',
  '@apollo/.*',
  '@reduxjs/.*',
  'redux',
  'redux-saga',
  '@redux-saga/.*',
  'reselect',
  'immer',
  'react-redux',
  'standard-navigation',
  'test-renderer',
  '@testing-library/.*',
].join('|');

const shared = {
  roots: ['<rootDir>/src', '<rootDir>/backend', '<rootDir>/scripts'],
  // Its icons are modules of their own, which Jest can only load in their CommonJS form.
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  transformIgnorePatterns: [`node_modules/(?!(${untranspiled})(/|$))`],
};

/** `x.phone.test.ts` runs once for each system, on the facilities' phone side. */
const phoneSideTests = '\\.phone\\.test\\.tsx?$';

const simulated = {
  ...shared,
  displayName: 'simulated',
  preset: 'jest-expo',
  resolver: '<rootDir>/scripts/jestResolver.cjs',
  setupFilesAfterEnv: ['<rootDir>/src/testing/setup.ts'],
  testPathIgnorePatterns: ['/node_modules/', phoneSideTests],
};

const phoneSide = (system) => ({
  ...shared,
  displayName: system,
  preset: `jest-expo/${system}`,
  testMatch: ['**/*.phone.test.ts?(x)'],
  setupFilesAfterEnv: ['<rootDir>/src/testing/setupConsole.ts'],
});

// Where local time isn't UTC, a mix-up of the two shows.
process.env.TZ = 'America/New_York';

module.exports = {
  testTimeout: 30_000,
  // A busy machine needs more than the usual half second to end a worker.
  workerGracefulExitTimeout: 10_000,
  reporters: [
    '<rootDir>/scripts/quietReporter.cjs',
    ['summary', { summaryThreshold: Number.MAX_SAFE_INTEGER }],
  ],
  projects: [simulated, phoneSide('android'), phoneSide('ios')],
};
