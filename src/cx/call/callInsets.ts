import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { MinimizedCallContext } from './MinimizedCallContext';

/** What the phone's bars cover of a call, which lies over the whole root. Only on Android does the root measure them. */
export function useCallInsets() {
  const insets = useContext(SafeAreaInsetsContext);
  return {
    top: insets?.top ?? ZNKUtil.getStatusBarHeight(),
    bottom: insets?.bottom ?? ZNKUtil.getBottomInsetHeight(),
  };
}

/** What the status bar covers of a page that draws its own header: nothing where the bar of a hidden call lies there. */
export function usePageTopInset(): number {
  const { isShowMinimizedCall } = useContext(MinimizedCallContext).state;
  return isShowMinimizedCall ? 0 : ZNKUtil.getStatusBarHeight();
}
