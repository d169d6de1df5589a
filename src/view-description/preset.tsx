import type { NodeComponent } from '@/platform/viewDescription/types';

/** A component with properties that no node can change. A function gives them anew at each drawing. */
export function preset(
  Component: NodeComponent,
  properties: object | (() => object),
): NodeComponent {
  return function Preset(given: object) {
    const own = typeof properties === 'function' ? properties() : properties;
    return <Component {...given} {...own} />;
  };
}
