import { type ComponentType, memo, type ReactNode, useEffect, useState } from 'react';
import type { ViewStyle } from 'react-native';
import { copyStatics } from '@/platform/copyStatics';
import { DrawnLater } from '@/platform/DrawnLater';
import { useHardwareBack } from '@/platform/useHardwareBack';
import { useLatest } from '@/platform/useLatest';
import { openContextualMenu } from '@/shared/contextualMenu/contextualMenuActions';
import { useNextTurn } from '@/shared/contextualMenu/useNextTurn';
import { HeaderRightSlot } from '@/shared/navigation/headers/HeaderRightSlot';
import type {
  CompatNavigation,
  NavigationOptions,
  NavigationOptionsArgument,
  RouteParams,
  ScreenComponent,
} from '@/shared/navigation/types';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { PageAction, PageBackButton } from './CxPageHeader';
import { EVENT_SOURCE } from './cxConstants';
import { type CustomTrackFunction, type TrackSpec, trackPage } from './trackPage';

/** What a page's connection to the store gives it. */
export interface CxPageProps extends TrackSpec {
  dispatch: AppDispatch;
  navigation: CompatNavigation;
}

/** The route parameters through which a page, its wrapper and its header talk. */
export interface CxPageParams {
  pageName?: string;
  deepLinkURL?: string;
  title?: string;
  statusBarStyle?: 'light' | 'dark';
  /** Takes the place of the wrapper's action at the right of the header. */
  headerRight?: ReactNode;
  /** Takes over the tracking of the back and menu buttons. */
  customTrackFunction?: CustomTrackFunction;
  /** Of an article: its five parts, joined by "+". */
  slug?: string;
  backHandler?: () => boolean;
  contextualMenuHandler?: () => void;
  reducerDispatch?: AppDispatch;
  trackSpec?: TrackSpec;
}

const getHeader = (navigation: CompatNavigation): NavigationOptions => ({
  title: navigation.getParam<string>('title', ''),
  statusBarStyle: navigation.getParam('statusBarStyle', 'light'),
  headerLeft: <PageBackButton navigation={navigation} />,
  headerRight: navigation.getParam<ReactNode>(
    'headerRight',
    <HeaderRightSlot>
      <PageAction navigation={navigation} />
    </HeaderRightSlot>,
  ),
});

type PageParams = CxPageParams & RouteParams;

/**
 * A page tells its header things with `navigation.setParams`, and each time the navigator draws all its screens
 * anew. While the page opens, what it tells is therefore kept here, where the page itself can read it, and
 * `tellHeader` passes it on at once when the page has been seen. From then on each telling goes straight through.
 */
function useHeaderNavigation(navigation: CompatNavigation, getFirstParams: () => PageParams) {
  const [kept] = useState<{ params?: PageParams }>(() => ({ params: getFirstParams() }));

  const getParam: CompatNavigation['getParam'] = (name, fallback) =>
    (kept.params?.[name] as typeof fallback) ?? navigation.getParam(name, fallback);

  function setParams(params: RouteParams) {
    if (kept.params) kept.params = { ...kept.params, ...params };
    else navigation.setParams(params);
  }

  function tellHeader() {
    const { params = {} } = kept;
    kept.params = undefined;
    navigation.setParams(params);
  }

  return { navigation: { ...navigation, getParam, setParams }, tellHeader };
}

function Afterwards({ run }: { run: () => void }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs once.
  useEffect(run, []);
  return null;
}

interface PageHeader {
  headerStyle?: ViewStyle;
  /** What the header can know of the page before the page tells it more. */
  getFirstParams?: () => PageParams;
}

const knowNothing = () => ({});

/** Gives a page of customer service its header, its way back and the tracking of both. */
export function withCxPage<Props extends CxPageProps, Statics extends object>(
  Screen: ComponentType<Props> & Statics,
  { getFirstParams = knowNothing, ...ownOptions }: PageHeader = {},
) {
  const Inner: ScreenComponent = Screen;

  function CxPage(given: Props) {
    const { navigation, tellHeader } = useHeaderNavigation(given.navigation, getFirstParams);
    const props = { ...given, navigation };
    const latest = useLatest(props);
    const onNextTurn = useNextTurn();

    const track = (event: string) => {
      const { navigation, ...spec } = latest.current;
      trackPage(navigation, spec, { eventSource: event, eventAction: event });
    };
    const goBack = () => {
      track(EVENT_SOURCE.CLICK_BACK);
      latest.current.navigation.goBack();
      return true;
    };
    useHardwareBack(goBack);

    // biome-ignore lint/correctness/useExhaustiveDependencies: the handlers read the latest properties.
    useEffect(() => {
      const { navigation, dispatch, lang, country, currency } = latest.current;
      navigation.setParams({
        backHandler: goBack,
        contextualMenuHandler() {
          track(EVENT_SOURCE.CLICK_THREE_DOTS);
          onNextTurn(() => openContextualMenu(latest.current.navigation));
        },
        reducerDispatch: dispatch,
        trackSpec: { lang, country, currency },
      } satisfies CxPageParams);
    }, []);

    return (
      <>
        <Inner {...props} />
        <DrawnLater>
          <Afterwards run={tellHeader} />
        </DrawnLater>
      </>
    );
  }

  const Page = copyStatics(memo(CxPage), Screen as Statics);
  const navigationOptions = ({ navigation }: NavigationOptionsArgument) => {
    const first = getFirstParams();
    const getParam: CompatNavigation['getParam'] = (name, fallback) =>
      navigation.getParam(name, (first[name] as typeof fallback) ?? fallback);
    return { ...getHeader({ ...navigation, getParam }), ...ownOptions };
  };
  return Object.assign(Page, { navigationOptions });
}
