import { Children, cloneElement, isValidElement, type ReactNode } from 'react';

/** Gives every control in the right slot that has no smart key of its own the slot's. */
export function HeaderRightSlot({ children }: { children?: ReactNode }) {
  return Children.map(children, (child) =>
    isValidElement<{ smartKey?: unknown }>(child) && !child.props.smartKey
      ? cloneElement(child, { smartKey: 'header_right' })
      : child,
  );
}
