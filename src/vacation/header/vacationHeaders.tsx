/*
 * Builds the header options of the vacation pages in layers: the transparent base, then the
 * bookmark buttons on its right, then a title in the middle. Each layer spreads the one before it
 * and adds or replaces fields, so a change to the base reaches the other two.
 */
import { defaultHeaderStyle } from '@/shared/navigation/headers/defaultHeaderOptions';
import type { NavigationOptions, NavigationOptionsArgument } from '@/shared/navigation/types';
import { VacationBookmarkHeaderButtons } from './VacationBookmarkHeaderButtons';
import { VacationWhereToTitle } from './VacationWhereToTitle';

type Owner = Pick<NavigationOptionsArgument, 'navigation'>;

/** For a page that draws its own header. */
export const headerNullNavigationOptions: NavigationOptions = { headerShown: false };

/** Lies over the picture with which a page begins. */
export const transparentHeader = (): NavigationOptions => ({
  headerTransparent: true,
  headerTitle: () => null,
  headerStyle: { ...defaultHeaderStyle, backgroundColor: 'transparent' },
});

export const transparentHeaderWithBookmark = ({ navigation }: Owner): NavigationOptions => ({
  ...transparentHeader(),
  headerRight: <VacationBookmarkHeaderButtons navigation={navigation} />,
});

/**
 * The title has to come after the spread, or the empty one of the transparent header would win.
 */
export const transparentHeaderWithBookmarkAndDestinationList = ({
  navigation,
}: Owner): NavigationOptions => ({
  ...transparentHeaderWithBookmark({ navigation }),
  headerTitle: (
    <VacationWhereToTitle navigation={navigation} title={navigation.getParam('title')} />
  ),
  headerTitleAlign: 'center',
});
