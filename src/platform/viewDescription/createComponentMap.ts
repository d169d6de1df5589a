import type { NodeComponent } from '@/platform/viewDescription/types';

type Loaders<Name extends string> = Record<Name, () => NodeComponent>;

/**
 * A component map whose entries load their component when it is first asked for, so that a description costs only
 * what it names. Entries of `base` stay as they are, but for those that are given anew.
 */
export function createComponentMap<Name extends string, Base extends object = object>(
  loaders: Loaders<Name>,
  base?: Base,
): Readonly<Record<Name, NodeComponent> & Base> {
  const map = Object.defineProperties({}, Object.getOwnPropertyDescriptors(base ?? {}));
  for (const name of Object.keys(loaders) as Name[]) {
    let component: NodeComponent | undefined;
    Object.defineProperty(map, name, {
      configurable: true,
      enumerable: true,
      get() {
        component ??= loaders[name]();
        return component;
      },
    });
  }
  return map as Record<Name, NodeComponent> & Base;
}
