const shared = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/app/$1' },
  modulePathIgnorePatterns: ['<rootDir>/dist', '<rootDir>/.local'],
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native[^/]*|@react-native[^/]*|expo[^/]*|@expo[^/]*/.*|react-navigation|@react-navigation/.*|@noble/.*|immer|idb-keyval|hono|@hono/.*|react-redux|@reduxjs/.*|reselect)(/|$))',
  ],
};

module.exports = {
  // Tests start backends, which takes seconds on a busy machine.
  testTimeout: 60_000,
  projects: [
    {
      ...shared,
      displayName: 'app',
      preset: 'jest-expo/web',
      testEnvironment: '<rootDir>/scripts/jest/environment.js',
      setupFiles: ['<rootDir>/scripts/jest/setup.js'],
      testMatch: ['<rootDir>/{app,backend}/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['\\.(phone|ios|android)\\.test\\.'],
    },
    ...['ios', 'android'].map((phone) => ({
      ...shared,
      displayName: phone,
      preset: `jest-expo/${phone}`,
      globals: { PHONE: phone },
      testEnvironment: '<rootDir>/scripts/jest/phone/environment.js',
      // The package's own stand-in for the native module, which it hides from `import`.
      setupFiles: [
        '<rootDir>/node_modules/@react-native-google-signin/google-signin/jest/build/jest/setup.js',
        '<rootDir>/node_modules/react-native-gesture-handler/jestSetup.js',
      ],
      setupFilesAfterEnv: ['<rootDir>/scripts/jest/phone/setup.ts'],
      testMatch: [`<rootDir>/{app,e2e}/**/*.{phone,${phone}}.test.{ts,tsx}`],
    })),
  ],
};
