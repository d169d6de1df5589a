import { useEffectEvent, useLayoutEffect } from 'react';

/** Chooses what the link names, or else the first on offer, each time the choice appears. */
export function useFirstChoice<Value extends string>(
  offered: readonly Value[],
  linked: string | undefined,
  onChange?: (value: Value) => void,
): void {
  const choose = useEffectEvent(() => {
    const first = offered.find((value) => value === linked) ?? offered[0];
    if (first) onChange?.(first);
  });
  useLayoutEffect(() => choose(), []);
}
