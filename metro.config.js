const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');
const { FileStore } = require('metro-cache');

const browserModules = {
  'react-native': path.join(__dirname, 'src/platform/web/reactNative.ts'),
  'react-native/Libraries/Image/AssetRegistry': require.resolve('react-native-web/asset-registry'),
};

const phones = getDefaultConfig(__dirname);

/** One source for the three platforms: a browser gets React Native's modules from our own alias. */
module.exports = mergeConfig(phones, {
  cacheStores: [new FileStore({ root: path.join(__dirname, '.cache/metro') })],
  // The page of the component kits finds its samples by itself.
  transformer: { unstable_allowRequireContext: true },
  resolver: {
    platforms: ['android', 'ios', 'web'],
    useWatchman: false,
    resolveRequest(context, name, platform) {
      if (platform !== 'web') return context.resolveRequest(context, name, platform);
      const filePath = browserModules[name];
      if (filePath) return { type: 'sourceFile', filePath };
      const browser = {
        ...context,
        mainFields: ['browser', 'main'],
        preferNativePlatform: false,
        unstable_conditionNames: [],
      };
      return context.resolveRequest(browser, name, platform);
    },
  },
  serializer: {
    getPolyfills: (options) =>
      options.platform === 'web' ? [] : phones.serializer.getPolyfills(options),
  },
});
