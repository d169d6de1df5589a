import { useLayoutEffect } from 'react';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { copyStatics } from '@/platform/copyStatics';
import type {
  NavigationOptions,
  NavigationOptionsArgument,
  ScreenComponent,
} from '@/shared/navigation/types';
import { type LoginStateProps, withLoginState } from './withLoginState';
import { wrapScreen } from './wrapScreen';

/** The route parameter through which the header learns what the screen shows. */
const IS_LOGIN_PARAM = 'isLogin';

/** Shows a prompt in place of a screen that only a logged-in user can use. */
export function withLoginRequired(
  Screen: ScreenComponent,
  LoginPrompt: ScreenComponent,
): ScreenComponent {
  const Prompt = wrapScreen(LoginPrompt);

  function MemberScreen(props: LoginStateProps) {
    const { navigation } = props;
    const isLoggedIn = props.isLoggedIn === undefined ? undefined : Boolean(props.isLoggedIn);

    // biome-ignore lint/correctness/useExhaustiveDependencies: the navigation object is new each time.
    useLayoutEffect(() => {
      navigation.setParams({ [IS_LOGIN_PARAM]: isLoggedIn });
    }, [isLoggedIn]);

    if (isLoggedIn === undefined) return null;
    return isLoggedIn ? <Screen {...props} /> : <Prompt {...props} />;
  }

  const wrapped = copyStatics(withLoginState()(MemberScreen), Screen);
  return Object.assign(wrapped, {
    navigationOptions(argument: NavigationOptionsArgument) {
      const { navigationOptions } = Screen;
      const own =
        typeof navigationOptions === 'function' ? navigationOptions(argument) : navigationOptions;
      return (argument.navigation.getParam(IS_LOGIN_PARAM) ?? true) ? own : loggedOutHeader();
    },
  });
}

const loggedOutHeader = (): NavigationOptions => ({
  headerStyle: { backgroundColor: appResources.color.brandKarvelBlue },
  title: getText('login_prompt_title'),
});
