import type { ComponentType } from 'react';

/** What React itself reads from a component, a memo or a forwarded reference. */
const OWNED_BY_REACT = new Set([
  '$$typeof',
  'childContextTypes',
  'compare',
  'contextType',
  'contextTypes',
  'defaultProps',
  'displayName',
  'getDefaultProps',
  'getDerivedStateFromError',
  'getDerivedStateFromProps',
  'mixins',
  'propTypes',
  'render',
  'type',
  'arguments',
  'arity',
  'callee',
  'caller',
  'length',
  'name',
  'prototype',
]);

/**
 * Puts the static members of a component (its `navigationOptions` above all) onto a wrapper of it and
 * returns the wrapper.
 */
export function copyStatics<Wrapper extends ComponentType<never>, Statics extends object>(
  wrapper: Wrapper,
  component: Statics,
): Wrapper & Omit<Statics, keyof Wrapper> {
  for (const name of Reflect.ownKeys(component)) {
    if (typeof name === 'string' && OWNED_BY_REACT.has(name)) continue;
    const member = Object.getOwnPropertyDescriptor(component, name);
    if (member) Object.defineProperty(wrapper, name, { ...member, configurable: true });
  }
  return wrapper as Wrapper & Omit<Statics, keyof Wrapper>;
}
