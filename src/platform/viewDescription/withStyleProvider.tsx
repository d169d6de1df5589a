import type { ComponentType } from 'react';
import { resolveStyle } from './resolveStyle';
import type { StyleParts } from './types';

interface StyleOptions<Part extends string> {
  /** What each part of the component starts from. */
  defaultStyles?: StyleParts<Part>;
  /** The parts that style a view and nothing else. */
  styleTypes?: { [part in Part]?: 'VIEW' };
}

/** What a caller gives in place of the resolved `style`. */
interface NodeStyles<Part extends string> {
  styleSheet?: object;
  styleSheetGroup?: Record<string, object>;
  style?: StyleParts<Part>;
}

/**
 * Gives a component its `style`, a record from part to style: the defaults under the `styleSheetGroup` of the
 * node, and over the part `container` its flat `styleSheet`.
 */
function provideStyle<Part extends string = 'container'>({
  defaultStyles = {},
}: StyleOptions<Part> = {}) {
  return <Props extends { style: StyleParts<Part> }>(Component: ComponentType<Props>) =>
    function StyledComponent(props: Omit<Props, 'style'> & NodeStyles<Part>) {
      const { styleSheet, styleSheetGroup, style } = props;
      // Who draws the component by hand may have resolved parts to pass on.
      const group = styleSheetGroup ?? style;
      const resolved = resolveStyle(defaultStyles, styleSheet, group);
      return <Component {...(props as unknown as Props)} style={resolved} />;
    };
}

export const withStyleProvider = Object.assign(provideStyle, { VIEW: 'VIEW' as const });

/** The name by which the components of descriptions know it. */
export const StyleTypes = withStyleProvider;

export default withStyleProvider;
