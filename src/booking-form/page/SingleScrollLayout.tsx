import { useImperativeHandle, useRef } from 'react';
import { ScrollView } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { scrollToTarget } from '@/platform/viewDescription/scrollToTarget';
import type { ScrollTarget } from '@/platform/viewDescription/types';
import { BookingAboveView } from './BookingAboveView';
import { BookingBelowView } from './BookingBelowView';
import { type BookingRefs, withBookingRefs } from './bookingContexts';
import type { LayoutProps } from './LoginStateHeader';

/** The whole form as one page that scrolls. */
export const SingleScrollLayout = withBookingRefs(
  ({ followLogin, scrollViewRef }: LayoutProps & BookingRefs) => {
    const scrollView = useRef<ScrollView>(null);
    useImperativeHandle(scrollViewRef, () => {
      const scrollTo = (target: ScrollTarget) => scrollToTarget(target, scrollView);
      return { aboveScrollToComponent: scrollTo, belowScrollToComponent: scrollTo };
    }, []);
    return (
      <ScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}
      >
        <BookingAboveView followLogin={followLogin} />
        <BookingBelowView />
      </ScrollView>
    );
  },
);
