const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The backend's data, what was built and the browser tests' results are no part of the app.
config.resolver.blockList = ['.local', 'dist', 'test-results'].map(
  (folder) => new RegExp(`^${resolve(__dirname, folder).replace(/[.\\/]/g, '\\$&')}/`),
);

// Fast refresh must be there before React, or it changes nothing on the screen.
const { getModulesRunBeforeMainModule } = config.serializer;
config.serializer.getModulesRunBeforeMainModule = (entry) => [
  require.resolve('expo/src/async-require/setup.ts'),
  ...getModulesRunBeforeMainModule(entry),
];

// Test pages (the kit's page, the empty page of the benchmark) are built like the app, with another root view.
const otherRoot = process.env.FOTELLA_ROOT;

config.resolver.resolveRequest = (context, name, platform) => {
  if (otherRoot && name === '@/core/root/AppRoot') {
    return { type: 'sourceFile', filePath: resolve(__dirname, otherRoot) };
  }
  // The stack takes in all of react-native for this one thing, and does without it where it is missing. Can go when
  // a later version no longer asks for it.
  const isForStack = context.originModulePath.includes('/@react-navigation/stack/');
  if (platform === 'web' && isForStack && name === '../InteractionManager') return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
