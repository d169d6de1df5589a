import { readFile } from 'node:fs/promises';
import path from 'node:path';
import vm from 'node:vm';

const windowSize = { width: 390, height: 844, scale: 2, fontScale: 1 };

/** What React Native's own native modules tell at a start. */
const constants = {
  DeviceInfo: { Dimensions: { window: windowSize, screen: windowSize } },
  I18nManager: { isRTL: false },
  PlatformConstants: { reactNativeVersion: {}, Version: 34, osVersion: '18.0' },
};

/** What Node.js has and the engine of the phones lacks. */
const lacking = {
  globalThis: ['Atomics', 'FinalizationRegistry', 'Iterator', 'SharedArrayBuffer', 'WebAssembly'],
  Array: ['fromAsync'],
  'Array.prototype': ['toReversed', 'toSorted', 'toSpliced', 'with'],
  Intl: [
    'DisplayNames',
    'DurationFormat',
    'ListFormat',
    'Locale',
    'PluralRules',
    'RelativeTimeFormat',
    'Segmenter',
    'supportedValuesOf',
  ],
  Map: ['groupBy'],
  Object: ['groupBy'],
  Promise: ['try', 'withResolvers'],
  'Set.prototype': [
    'difference',
    'intersection',
    'isDisjointFrom',
    'isSubsetOf',
    'isSupersetOf',
    'symmetricDifference',
    'union',
  ],
  'String.prototype': ['isWellFormed', 'toWellFormed'],
};
const takeAway = Object.entries(lacking)
  .flatMap(([owner, names]) => names.map((name) => `delete ${owner}.${name};`))
  .join('\n');

function nativeModules(platform, language) {
  const answers = {
    NativeDOMCxx: { linkRootNode: () => ({}) },
    NativeMicrotasksCxx: { queueMicrotask },
    QVNDeviceInfo: { platform },
    QVNUserProvider: { getLanguage: () => language },
  };
  const moduleNamed = (name) =>
    new Proxy({ getConstants: () => constants[name] ?? {}, ...answers[name] }, withAnyFunction);
  return new Proxy({}, { get: (_, name) => moduleNamed(name) });
}

/** Functions that nobody described do nothing. */
const withAnyFunction = { get: (module, name) => (name in module ? module[name] : () => {}) };

/** Keeps what React Native would draw as a tree of plain records. */
function createRenderer(screen) {
  return {
    createNode: (_tag, view, _root, props) => ({ view, props, children: [] }),
    cloneNode: (node) => ({ ...node, children: [...node.children] }),
    cloneNodeWithNewChildren: (node, children = []) => ({ ...node, children }),
    cloneNodeWithNewProps: (node, props) => ({ ...node, props: { ...node.props, ...props } }),
    cloneNodeWithNewChildrenAndProps: (node, children, props) => ({
      ...node,
      children,
      props: { ...node.props, ...props },
    }),
    appendChild(parent, child) {
      parent.children.push(child);
      return parent;
    },
    createChildSet: () => [],
    appendChildToSet: (children, child) => children.push(child),
    completeRoot(_root, children) {
      screen.children = children;
    },
    registerEventHandler() {},
    unstable_getCurrentEventPriority: () => 32,
    unstable_DefaultEventPriority: 32,
  };
}

/** A timer that keeps no process alive. */
const idle =
  (startTimer) =>
  (...timing) =>
    startTimer(...timing).unref();

/** A runtime like the one of a phone, what was made callable in it, and what it draws. */
export function createPhone({ platform, language }) {
  const callable = new Map();
  const screen = { children: [] };
  const runtime = vm.createContext({
    HermesInternal: {},
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, module) => callable.set(name, module),
    nativeFabricUIManager: createRenderer(screen),
    nativeModuleProxy: nativeModules(platform, language),
    nativePerformanceNow: () => performance.now(),
    console: { ...console, log() {} },
    setTimeout: idle(setTimeout),
    setInterval: idle(setInterval),
    requestAnimationFrame: (draw) => idle(setTimeout)(() => draw(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    clearTimeout,
    clearInterval,
  });
  runtime.global = runtime;
  vm.runInContext(takeAway, runtime);
  return { runtime, callable, screen };
}

/**
 * Runs the shared package of a phone as it was built, and opens a root. Returns a function that lists the texts
 * that are drawn now, each with its properties.
 */
export async function openOnPhone({ root, ...phone }) {
  const file = path.resolve(import.meta.dirname, '../../dist', phone.platform, 'shared.js');
  const { runtime, callable, screen } = createPhone(phone);
  vm.runInContext(await readFile(file, 'utf8'), runtime, { filename: file });
  callable.get('AppRegistry')().runApplication(root, { rootTag: 11, initialProps: {} });

  const textsIn = ({ view, props, children }) =>
    view === 'RCTText'
      ? [{ ...props, text: children.map((child) => child.props.text).join('') }]
      : children.flatMap(textsIn);
  return () => textsIn(screen);
}
