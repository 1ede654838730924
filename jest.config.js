const untranspiled = [
  '(jest-)?react-native[^/]*',
  '@react-native/.*',
  '@react-native-async-storage/.*',
  'expo[^/]*',
  '@expo/.*',
  '@react-navigation/.*',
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

module.exports = {
  preset: 'jest-expo',
  testTimeout: 30_000,
  roots: ['<rootDir>/src', '<rootDir>/backend', '<rootDir>/scripts'],
  // Its icons are modules of their own, which Jest can only load in their CommonJS form.
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^lucide-react-native/icons/(.*)$': '<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js',
  },
  transformIgnorePatterns: [`node_modules/(?!(${untranspiled})(/|$))`],
};
