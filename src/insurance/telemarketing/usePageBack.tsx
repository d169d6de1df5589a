import { useLayoutEffect } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { useHardwareBack } from '@/platform/useHardwareBack';
import { useLatest } from '@/platform/useLatest';
import { HeaderBackButton } from '@/shared/navigation/headers/HeaderBackButton';
import { HeaderTitle } from '@/shared/navigation/headers/HeaderTitle';
import type { CompatNavigation } from '@/shared/navigation/types';

export interface PageBackOptions {
  navigation: CompatNavigation;
  title: string;
  goBack: () => void;
}

/** Gives a page its title, and has both its back arrow and the phone's back button do what it says. */
export function usePageBack({ navigation, title, goBack }: PageBackOptions): void {
  const latest = useLatest({ navigation, goBack });

  useHardwareBack(() => {
    // Pages that lie under another one hear the button too.
    const isAsked = navigation.isFocused();
    if (isAsked) goBack();
    return isAsked;
  });

  useLayoutEffect(() => {
    const arrow = <HeaderBackButton onPress={() => latest.current.goBack()} />;
    // Android has the title beside the arrow.
    const parts = isAndroid()
      ? {
          headerLeft: (
            <>
              {arrow}
              <HeaderTitle>{title}</HeaderTitle>
            </>
          ),
        }
      : { title, headerLeft: arrow };
    latest.current.navigation.setOptions(parts);
  }, [title, latest]);
}
