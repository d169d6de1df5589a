import { View } from 'react-native';
import { PullSectionsView } from '@/kits/common/scroll/PullSectionsView';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { BookingAboveView } from './BookingAboveView';
import { BookingBelowView } from './BookingBelowView';
import { type SectionState, withSectionState } from './bookingContexts';
import { validateAbove } from './bookingValidators';
import type { LayoutProps } from './LoginStateHeader';
import { SectionButton } from './SectionButton';

/** The form in two sections: the customer gets to the price once all that stands above it is complete. */
export const SplitSectionsLayout = withSectionState(
  ({ followLogin, ...state }: LayoutProps & SectionState) => (
    <PullSectionsView
      ref={(sections) => {
        state.scrollViewRef.current = sections;
      }}
      isScrollToBelowEnabled={() => !validateAbove(state)}
      renderAboveView={({ isPulling, scrollToBelow }) => (
        <View style={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}>
          <BookingAboveView followLogin={followLogin} />
          <SectionButton to="below" isPulling={isPulling} onPress={scrollToBelow} />
        </View>
      )}
      renderBelowView={({ isPulling, scrollToAbove }) => (
        <View style={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}>
          <SectionButton to="above" isPulling={isPulling} onPress={scrollToAbove} />
          <BookingBelowView />
        </View>
      )}
    />
  ),
);
