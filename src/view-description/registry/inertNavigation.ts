const doNothing = () => {};

/** Stands for the navigator of a screen where the host shows a part of one. */
export const inertNavigation = {
  isFocused: () => true,
  canGoBack: () => false,
  addListener: () => doNothing,
  removeListener: doNothing,
  setOptions: doNothing,
  setParams: doNothing,
  dispatch: doNothing,
  navigate: doNothing,
  reset: doNothing,
  goBack: doNothing,
  dangerouslyGetParent: doNothing,
  dangerouslyGetState: doNothing,
};

export const inertRoute = { key: '', name: '', params: {} };
