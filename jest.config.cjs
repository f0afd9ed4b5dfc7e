const { begin } = require('./scripts/testDay.cjs');
const preset = require('jest-expo/android/jest-preset');

// These packages ship modern modules, which the phones' runtime of the tests does not read as they are.
const compiled = '@noble|immer|react-redux|redux|reselect|react-router|hono|qr/';

module.exports = {
  ...preset,
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
  // The same in each run: compiled files are kept by this configuration.
  fakeTimers: { now: begin },
  testTimeout: 90_000,
  // The app's timer for idle sessions runs on for minutes.
  forceExit: true,
  testMatch: ['<rootDir>/{src,backend,workshop}/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) => pattern.replace('(?!(', `(?!(${compiled}|`)),
};
