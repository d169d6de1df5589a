import { useState } from 'react';

/**
 * What `create` makes when a component is first drawn, for as long as the component lives. Roots build
 * their store and their navigator this way: a host may draw a root again at any time, and the open screens
 * must survive that.
 */
export function useOnce<Value>(create: () => Value): Value {
  const [value] = useState(create);
  return value;
}
