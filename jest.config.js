const untranspiled = [
  '(jest-)?react-native[^/]*',
  '@react-native/.*',
  '@react-native-async-storage/.*',
  'expo[^/]*',
  '@expo/.*',
  '@react-navigation/.*',
  'lucide-react-native',
  '@apollo/.*',
  'apollo3-cache-persist',
  '@reduxjs/.*',
  'redux',
  'redux-saga',
  '@redux-saga/.*',
  'reselect',
  'immer',
  'react-redux',
  'i18next',
  'standard-navigation',
  'test-renderer',
  '@testing-library/.*',
].join('|');

module.exports = {
  preset: 'jest-expo',
  roots: ['<rootDir>/src', '<rootDir>/backend', '<rootDir>/scripts'],
  transformIgnorePatterns: [`node_modules/(?!(${untranspiled})(/|$))`],
};
