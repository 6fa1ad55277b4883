const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/app/$1' },
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/.local'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native[^/]*|@react-native[^/]*|expo[^/]*|@expo[^/]*/.*|react-navigation|@react-navigation/.*|@noble/.*|immer|idb-keyval|hono|@hono/.*)(/|$))',
  ],
};

module.exports = {
  // Tests start backends, which takes seconds on a busy machine.
  testTimeout: 20_000,
  projects: [
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo/web',
      testEnvironment: '<rootDir>/scripts/jest/environment.js',
      setupFiles: ['<rootDir>/scripts/jest/setup.js'],
      testMatch: ['<rootDir>/{app,backend}/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['\\.phone\\.test\\.'],
    },
    {
      ...shared,
      displayName: 'phone',
      preset: 'jest-expo/android',
      // The package's own stand-in for the native module, which it hides from `import`.
      setupFiles: [
        '<rootDir>/node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup.js',
      ],
      testMatch: ['<rootDir>/app/**/*.phone.test.{ts,tsx}'],
    },
  ],
};
