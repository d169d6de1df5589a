import { type PropsWithChildren, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid, isiOS } from '@/platform/operatingSystem';
import { HeaderComponentContext, type ScreenPair } from '../HeaderComponentContext';
import { NavigatorKindContext } from '../NavigatorKindContext';
import { drawNothing } from '../toNativeStackOptions';
import type { CompatNavigation, HeaderSlot, NavigationOptions } from '../types';
import { HeaderTitle } from './HeaderTitle';

type HeaderParts = Pick<
  NavigationOptions,
  'headerTitle' | 'headerLeft' | 'headerRight' | 'headerTitleAlign' | 'title'
>;

const draw = (slot: HeaderSlot, props: CompatNavigation & { children?: string }) =>
  typeof slot === 'function' ? slot(props) : slot;

function drawTitle(headerTitle: HeaderSlot, title: string | undefined, owner: CompatNavigation) {
  const drawn = draw(headerTitle, { ...owner, children: title });
  return typeof drawn === 'string' ? <HeaderTitle>{drawn}</HeaderTitle> : drawn;
}

/**
 * What stands in a header finds the screen of that header through the context. Each time the same element, so
 * that a header which is drawn again leaves it alone.
 */
function inHeaderOf(screen: ScreenPair, drawContent: () => ReactNode) {
  const content = (
    <HeaderComponentContext value={screen}>
      <SlotContent drawContent={drawContent} />
    </HeaderComponentContext>
  );
  return () => content;
}

/** A component of its own, since the functions that screens put in their headers may use hooks. */
const SlotContent = ({ drawContent }: { drawContent: () => ReactNode }) => drawContent();

export const titleRenderer = (
  headerTitle: HeaderSlot,
  title: string | undefined,
  owner: CompatNavigation,
  screen: ScreenPair,
) => inHeaderOf(screen, () => drawTitle(headerTitle, title || '', owner));

/**
 * Places the parts of a header in its slots. Android draws a title that is aligned to the left behind the
 * left content, so a header without left content shows no title there.
 */
export function getHeaderComponents(
  { headerTitle, headerLeft, headerRight, headerTitleAlign, title }: HeaderParts,
  owner: CompatNavigation,
  screen: ScreenPair,
) {
  const isOnLeft = headerTitleAlign === 'left' && !isiOS();
  const centre = isOnLeft ? drawNothing : titleRenderer(headerTitle, title, owner, screen);
  const drawLeft = () => (
    <>
      {draw(headerLeft, owner)}
      {isOnLeft && isAndroid() && drawTitle(headerTitle, title, owner)}
    </>
  );
  return {
    headerCenter: headerTitle ? centre : undefined,
    headerLeft: headerLeft ? inHeaderOf(screen, drawLeft) : undefined,
    headerRight: headerRight
      ? inHeaderOf(screen, () => <RightContent>{draw(headerRight, owner)}</RightContent>)
      : undefined,
  };
}

function RightContent({ children }: PropsWithChildren) {
  const isOnNativeStack = useContext(NavigatorKindContext) === 'native';
  return <View style={isOnNativeStack && isiOS() && styles.rightOniOS}>{children}</View>;
}

const styles = StyleSheet.create({
  rightOniOS: { top: -6, right: -appResources.spacing.s },
});
