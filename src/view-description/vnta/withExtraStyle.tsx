import { useMemo } from 'react';
import { NO_STYLE, resolveStyle } from '@/platform/viewDescription/resolveStyle';
import type { NodeComponent } from '@/platform/viewDescription/types';
import type { ExtraStyle } from './useExtraStyleByVariant';

interface StyledNodeProps {
  styleSheet?: object;
  styleSheetGroup?: Record<string, object>;
  extraStyle?: ExtraStyle;
}

/**
 * Lays what the description's `extraStyle` has for `name` over the styles of a node. Parts that aren't named
 * keep what the component starts from.
 */
export function withExtraStyle(name: string, parts: string[], Component: NodeComponent) {
  return function ExtraStyled({ styleSheet, styleSheetGroup, ...rest }: StyledNodeProps) {
    const extra = rest.extraStyle?.[name];
    const style = useMemo(() => {
      const own = resolveStyle<string>(NO_STYLE, styleSheet, styleSheetGroup);
      const all = resolveStyle<string>(own, extra?.styleSheet, extra?.styleSheetGroup);
      return Object.fromEntries(parts.map((part) => [part, all[part]]));
    }, [styleSheet, styleSheetGroup, extra]);
    return <Component {...rest} style={style} />;
  };
}
