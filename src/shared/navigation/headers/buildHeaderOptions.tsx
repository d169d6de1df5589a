import { type ComponentType, useEffect, useRef } from 'react';
import { appResources } from '@/kits/znk/theme/appResources';
import { isWeb } from '@/platform/operatingSystem';
import { ContextualMenuButton } from '@/shared/contextualMenu/ContextualMenuButton';
import { navigationService } from '../navigationService';
import { popRoute } from '../routeActions';
import type { CompatNavigation, NavigationOptions } from '../types';
import type { HeaderBackButtonProps } from './BackTouchable';
import { HeaderRightSlot } from './HeaderRightSlot';
import type { HeaderTitleProps } from './TitleLines';

export const defaultHeaderStyle = {
  backgroundColor: appResources.color.brandKarvelBlue,
  borderBottomWidth: 0,
  elevation: 0,
};

/** Some languages need higher lines. */
export const getDefaultHeaderTitleStyle = () => ({
  ...appResources.typography.title1,
  color: appResources.color.uiLightPrimary,
});

interface HeaderParts {
  navigation: CompatNavigation;
  Title: ComponentType<HeaderTitleProps>;
  BackButton: ComponentType<HeaderBackButtonProps>;
}

/**
 * The header of a screen that asks for nothing else. The route's `subtitle` stands under the title, its
 * `onBack` runs before the way back.
 */
export function buildHeaderOptions({ navigation, Title, BackButton }: HeaderParts) {
  const subtitle = navigation.state.params?.subtitle as string | undefined;
  return {
    headerTitle: ({ children }) => <Title subtitle={subtitle}>{children}</Title>,
    headerLeft: <GoingBack navigation={navigation} BackButton={BackButton} />,
    headerRight: (
      <HeaderRightSlot>
        <ContextualMenuButton navigation={navigation} />
      </HeaderRightSlot>
    ),
    headerStyle: defaultHeaderStyle,
    headerTitleStyle: getDefaultHeaderTitleStyle(),
  } satisfies NavigationOptions;
}

const WEB_DEBOUNCE_MS = 100;

function GoingBack({ navigation, BackButton }: Omit<HeaderParts, 'Title'>) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const runOnBack = () => {
    // A link can bring a text of this name.
    const { onBack } = navigation.state.params ?? {};
    if (typeof onBack === 'function') onBack();
  };
  const goBack = () => {
    runOnBack();
    navigationService.pop(1);
  };
  const goBackInBrowser = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      runOnBack();
      navigation.dispatch(popRoute());
    }, WEB_DEBOUNCE_MS);
  };
  return <BackButton onPress={isWeb() ? goBackInBrowser : goBack} />;
}
