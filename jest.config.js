const alias = {'^@/(.*)$': '<rootDir>/src/$1'};
const ignored = ['/node_modules/', '/tests/journeys/', '/dist/', '/build/'];
const esModules =
  'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@gorhom/.*|@shopify/flash-list|@sentry/react-native|@usercentrics/.*|react-redux|redux-saga|typed-redux-saga|@redux-saga|cookie|htmlparser2|dom(handler|utils|elementtype|-serializer)|entities))';

const app = {
  setupFiles: ['<rootDir>/jest.setup.ts'],
  moduleNameMapper: alias,
  transformIgnorePatterns: [esModules],
};

module.exports = {
  // A busy machine draws the first screen of a test in many seconds.
  testTimeout: 60_000,
  // Workers keep what their tests have left in memory; a new one begins with none.
  workerIdleMemoryLimit: '1GB',
  projects: [
    {
      ...app,
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: [...ignored, '\\.web\\.test\\.'],
    },
    {
      ...app,
      displayName: 'browser',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.web.test.{ts,tsx}'],
      testPathIgnorePatterns: ignored,
    },
    {
      displayName: 'local-shop',
      testEnvironment: 'node',
      transform: {'\\.[jt]s$': '<rootDir>/scripts/lib/transformForShopTests.js'},
      transformIgnorePatterns: ['node_modules/(?!cookie/)'],
      testMatch: ['<rootDir>/local-shop/**/*.test.ts'],
      testPathIgnorePatterns: ignored,
    },
  ],
};
