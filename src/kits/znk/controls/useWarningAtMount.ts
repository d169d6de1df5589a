import { useEffect, useState } from 'react';

/** Tells the developer once, however often the component is drawn. */
export function useWarningAtMount(warning: string | false): void {
  const [atMount] = useState(warning);
  useEffect(() => {
    if (atMount) console.warn(atMount);
  }, [atMount]);
}
