import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import {
  type ComponentType,
  type FunctionComponent,
  type Ref,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';
import { shallowEqual } from 'react-redux';
import { copyStatics } from '@/platform/copyStatics';
import { HeaderComponentContext, type ScreenPair } from './HeaderComponentContext';
import { defaultHeaderOptions } from './headers/defaultHeaderOptions';
import { getHeaderComponents, titleRenderer } from './headers/getHeaderComponents';
import { useLegacyNavigation } from './legacyNavigation';
import { NavigatorKindContext } from './NavigatorKindContext';
import { oncePerRoute } from './oncePerRoute';
import { toNativeStackOptions } from './toNativeStackOptions';
import type {
  CompatNavigation,
  NavigationOptions,
  RouteParams,
  ScreenComponent,
  ScreenStatics,
} from './types';

export { getHeaderComponents, HeaderComponentContext, type ScreenPair };

type Operations = Pick<CompatNavigation, 'getParam' | 'navigate' | 'setOptions'>;

/** Gives a screen of the native stack the navigation object that every screen is written against. */
export function getNavigationObject({
  navigation,
  route,
  getParam = <Value,>(name: string, fallback?: Value) =>
    ((route.params as RouteParams | undefined)?.[name] ?? fallback) as Value,
  navigate = (target, params) => {
    if (typeof target === 'string') navigation.navigate(target, params);
    // The action of `navigation.navigate(record)`, which also warns at each call that it is deprecated.
    else navigation.dispatch({ type: 'NAVIGATE', payload: { name: target.routeName, ...target } });
  },
  setOptions = (options) => navigation.setOptions(toNativeStackOptions(options)),
}: ScreenPair & Partial<Operations>): CompatNavigation {
  return {
    ...(navigation as unknown as CompatNavigation),
    state: {
      key: route.key,
      params: route.params as RouteParams | undefined,
      routeName: route.name,
    },
    getParam,
    navigate,
    setOptions,
    dispatch: navigation.dispatch as CompatNavigation['dispatch'],
    isNative: true,
  };
}

const isEmpty = (options: NavigationOptions | null | undefined) =>
  !options || Object.keys(options).length === 0;

/** What the header of a screen was made of last, and the options that came of it. */
interface Header {
  navigation: CompatNavigation;
  defaults: NavigationOptions;
  own: NavigationOptions;
  options: NavigationOptions;
}

export const getHeader = oncePerRoute((screen): Header => {
  const navigation = getNavigationObject(screen);
  return { navigation, defaults: defaultHeaderOptions({ navigation }), own: {}, options: {} };
});

/** The header that a screen component declares for itself, laid over the default one. */
export function getOptions(
  { navigationOptions }: ScreenComponent,
  screen: ScreenPair,
): NavigationOptions {
  if (!navigationOptions) return {};
  const header = getHeader(screen);
  const { navigation, defaults } = header;
  const own =
    (typeof navigationOptions === 'function'
      ? navigationOptions({ navigation, navigationOptions: defaults })
      : navigationOptions) ?? {};
  if (!shallowEqual(own, header.own)) {
    header.own = own;
    header.options = isEmpty(own) ? {} : layOverDefaults(own, header, screen);
  }
  return header.options;
}

function layOverDefaults(
  own: NavigationOptions,
  { navigation, defaults }: Header,
  screen: ScreenPair,
): NavigationOptions {
  const merged: NavigationOptions = { ...defaults, ...own };
  const { headerTitle, headerCenter, headerLeft, headerRight, headerTitleAlign, ...rest } = merged;
  const parts = { headerLeft, headerRight, headerTitleAlign, title: rest.title };
  return {
    headerTopInsetEnabled: false,
    ...getHeaderComponents(
      { ...parts, headerTitle: headerCenter || headerTitle },
      navigation,
      screen,
    ),
    ...rest,
  };
}

/** The screen of the native stack around a component, or the one in whose header it stands. */
function useEnclosingScreen(): Partial<ScreenPair> {
  const screenOfHeader = useContext(HeaderComponentContext);
  const navigation = useContext(NavigationContext) as ScreenPair['navigation'] | undefined;
  const route = useContext(NavigationRouteContext) as ScreenPair['route'] | undefined;
  const isOnCardStack = useContext(NavigatorKindContext) === 'legacy';
  if (screenOfHeader) return screenOfHeader;
  return isOnCardStack ? {} : { navigation, route };
}

function useScreen(): ScreenPair {
  const { navigation: current, route } = useEnclosingScreen();
  const [navigation] = useState(current);
  if (!navigation) throw notInScreen('navigation');
  if (!route) throw notInScreen('route');
  return { navigation, route };
}

const notInScreen = (part: string) =>
  new Error(`Couldn't find a ${part} object. Is your component inside a screen in a navigator?`);

/**
 * The navigation object of the screen around a component. Header options that `component` declares are
 * applied to that screen, anew whenever its parameters change.
 */
export function useNavigationCompat(component?: ScreenComponent): CompatNavigation {
  const screen = useScreen();
  const { navigation, route } = screen;
  // Computed while rendering, since options may be read from contexts.
  const options = component && getOptions(component, screen);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the options are a new record each time.
  useLayoutEffect(() => {
    // An empty record changes nothing, but the navigator would build all its headers again.
    if (options && !isEmpty(options)) navigation.setOptions(toNativeStackOptions(options));
  }, [component, route]);

  const compat = getNavigationObject({
    ...screen,
    setOptions(options) {
      if (isEmpty(options)) return;
      navigation.setOptions(toNativeStackOptions(placeHeaderParts(options, compat, screen)));
    },
  });
  return compat;
}

/** A title that is set later stands in the centre on every platform, as the default header draws it. */
function placeHeaderParts(
  { headerTitle, ...options }: NavigationOptions,
  owner: CompatNavigation,
  screen: ScreenPair,
): NavigationOptions {
  if (options.title && !(headerTitle && options.headerCenter)) {
    const defaults = defaultHeaderOptions({ navigation: owner });
    options.headerCenter = titleRenderer(defaults.headerTitle, options.title, owner, screen);
  }
  const { headerCenter, headerLeft, headerRight, title } = options;
  const placed = getHeaderComponents(
    { headerTitle: headerTitle || headerCenter, headerLeft, headerRight, title },
    owner,
    screen,
  );
  for (const [slot, renderer] of Object.entries(placed)) {
    if (renderer) options[slot] = renderer;
  }
  return options;
}

export interface NavigationProps {
  navigation: CompatNavigation;
}

/** What a wrapper gives may still be handed in; `onRef` receives the wrapped instance. */
export type Wrapped<Props, Given> = FunctionComponent<
  Omit<Props, keyof Given> & Partial<Given> & { onRef?: Ref<unknown> }
>;

/** Gives a component the navigation object of its screen, whichever navigator shows it. */
export function withNavigation<Props extends object>(
  Component: ComponentType<Props> & ScreenStatics,
): Wrapped<Props, NavigationProps> {
  const Inner: ScreenComponent = Component;

  function OnNativeStack(props: Partial<NavigationProps> & { onRef?: Ref<unknown> }) {
    return <Inner {...props} navigation={useNavigationCompat(Component)} ref={props.onRef} />;
  }

  function OnCardStack(props: Partial<NavigationProps> & { onRef?: Ref<unknown> }) {
    const navigation = useLegacyNavigation() ?? props.navigation;
    return <Inner {...props} navigation={navigation} ref={props.onRef} />;
  }

  return function WithNavigation(props) {
    const { navigation, route } = useEnclosingScreen();
    return navigation && route ? <OnNativeStack {...props} /> : <OnCardStack {...props} />;
  };
}

export interface NavigationFocusProps extends NavigationProps {
  isFocused: boolean;
}

/** Gives a component its screen's navigation object and whether that screen is the one in front. */
export function withNavigationFocus<Props extends object>(
  Component: ComponentType<Props> & ScreenStatics,
): Wrapped<Props, NavigationFocusProps> & ScreenStatics {
  const Inner: ScreenComponent = Component;

  function FocusTracker(props: Partial<NavigationProps>) {
    return <Inner {...props} isFocused={useFocusOf(props.navigation)} />;
  }
  return copyStatics(withNavigation(FocusTracker), Component);
}

function useFocusOf(navigation: CompatNavigation | undefined): boolean {
  const isFocused = navigation?.isFocused() ?? false;
  const [held, hold] = useState(isFocused);
  if (held !== isFocused) hold(isFocused);

  const { addListener, isNative } = navigation ?? {};
  useEffect(() => {
    if (!addListener) return;
    const subscriptions = [
      addListener(isNative ? 'focus' : 'didFocus', () => hold(true)),
      addListener(isNative ? 'blur' : 'willBlur', () => hold(false)),
    ];
    return () => {
      for (const subscription of subscriptions) {
        if (typeof subscription === 'function') subscription();
        else subscription.remove();
      }
    };
  }, [addListener, isNative]);

  return isFocused;
}
