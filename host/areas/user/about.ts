/*
 * Opens the page about the app and plays the part of the native file reader for it. The reader
 * looks a file name up in `files` and hands the list of licences back as JSON text.
 */
import type { Area } from '../Area';

const mit = (owner: string) =>
  `MIT License\n\nCopyright (c) ${owner}\n\nWhoever has a copy may use, change, merge, publish, sell and pass it on, if this notice comes along. There is no warranty of any kind.`;

/** The licences of some packages, by the files in which a host keeps them. */
const native = [
  { key: 'OkHttp', url: 'https://square.github.io/okhttp', data: 'Apache License 2.0' },
  { key: 'Conceal', data: 'BSD License' },
];
/**
 * `data` holds the full text of a licence, built by `mit`, with its line breaks.
 */
const screens = [
  { key: 'react', url: 'https://react.dev', data: mit('Meta Platforms, Inc. and affiliates') },
  {
    key: 'react-native',
    url: 'https://reactnative.dev',
    data: mit('Meta Platforms, Inc. and affiliates'),
  },
  { key: 'redux', url: 'https://redux.js.org', data: mit('Dan Abramov') },
  {
    key: 'react-navigation',
    url: 'https://reactnavigation.org',
    data: mit('React Navigation contributors'),
  },
  {
    key: 'react-native-svg',
    url: 'https://github.com/software-mansion/react-native-svg',
    data: mit('Horcrux'),
  },
];
/**
 * The names used on both platforms lead to the same two lists, so a change to `native` or
 * `screens` shows under either name.
 */
const files: Record<string, object[]> = {
  'license_android.bin': native,
  'license_react_native.bin': screens,
  'ios-software-license.json': native,
  'react-native-software-license.json': screens,
};

export const about: Area = {
  openings: { 'About the app': [{ title: 'Version and licences', root: 'USER' }] },
  modules: () => ({
    QVNFileReader: {
      // Being async, it reports an unknown name as a rejected promise and doesn't throw at the
      // caller.
      readFile: async (name) => {
        if (!files[name]) throw new Error(`There is no file ${name}`);
        // The reader returns text within an object, so the list is serialised: the caller has to
        // parse `output` to get at the entries.
        return { output: JSON.stringify(files[name]) };
      },
    },
  }),
};
