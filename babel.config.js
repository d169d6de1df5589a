module.exports = (api) => {
  // As in the built packages, a module is read when it is first used: a test needs few of them.
  const options = api.env('test') ? { lazyImportExportTransform: () => true } : {};
  return {
    presets: [['module:@react-native/babel-preset', options]],
    plugins: [
      '@babel/plugin-transform-export-namespace-from',
      ['module-resolver', { alias: { '@': './src', '@host': './host' } }],
    ],
  };
};
