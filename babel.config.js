module.exports = {
  presets: ['module:@react-native/babel-preset'],
  plugins: [
    '@babel/plugin-transform-export-namespace-from',
    ['module-resolver', { alias: { '@': './src', '@host': './host' } }],
  ],
};
