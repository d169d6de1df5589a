import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { ZNKBreadCrumb, ZNKContainer, ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import type {
  CompatNavigation,
  NavigationOptions,
  NavigationOptionsArgument,
} from '@/shared/navigation/types';
import { FullScreenError } from '@/shared/pageState/FullScreenError';
import { FullScreenLoading } from '@/shared/pageState/FullScreenLoading';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import type { BookingFormRouteParams } from '../BookingAccessor';
import { getBookingSplitPage } from '../bookingResponseSelector';
import { BookingDialog } from './BookingDialog';
import {
  BookingRefsContext,
  BookingResponseContext,
  createBookingRefs,
  ModalHandlerContext,
} from './bookingContexts';
import { SingleScrollLayout } from './SingleScrollLayout';
import { SplitSectionsLayout } from './SplitSectionsLayout';
import { useBookingPage } from './useBookingPage';

const readParams = (navigation: CompatNavigation) =>
  (navigation.state.params ?? {}) as BookingFormRouteParams;

/** The page on which a product's offer becomes a booking. */
function BookingScreen({ navigation }: { navigation: CompatNavigation }) {
  const params = readParams(navigation);
  return (
    <OneBooking
      {...params}
      key={useKeyOf(params.bookingAccessor)}
      isScreenInFront={navigation.isFocused}
    />
  );
}

/** Whoever opens the form while it is open hands it another booking, which starts on a page of its own. */
function useKeyOf(accessor: object): number {
  const [latest, setLatest] = useState({ accessor, key: 0 });
  if (accessor === latest.accessor) return latest.key;
  const next = { accessor, key: latest.key + 1 };
  setLatest(next);
  return next.key;
}

interface OneBookingProps extends BookingFormRouteParams {
  isScreenInFront: () => boolean;
}

function OneBooking({ isScreenInFront, ...params }: OneBookingProps) {
  const { bookingProvider } = params;
  const { load, bookingResponse, followLogin, modalHandler, statusDialog, notices } =
    useBookingPage(params);
  const [refs] = useState(createBookingRefs);

  const drawBody = () => {
    if (!bookingResponse) return null;
    const breadcrumb = bookingProvider.getBreadcrumbSpec();
    const Layout = getBookingSplitPage(bookingResponse) ? SplitSectionsLayout : SingleScrollLayout;
    return (
      <ModalHandlerContext value={{ modalHandler }}>
        <BookingResponseContext value={{ bookingResponse }}>
          <BookingRefsContext value={refs}>
            {breadcrumb && (
              <ZNKBreadCrumb
                positionVariant={ZNKBreadCrumb.VARIANT.HORIZONTAL}
                events={breadcrumb.list}
                activeEventIndex={breadcrumb.activeIndex}
              />
            )}
            <Layout followLogin={followLogin} />
          </BookingRefsContext>
        </BookingResponseContext>
      </ModalHandlerContext>
    );
  };

  return (
    <ZNKContainer isScreenInFront={isScreenInFront}>
      {/* Stays below what covers it: a customer who logs in half-way has chosen and filled in something. */}
      <View {...inertWhile(load.isLoading || load.isError)} style={styles.page}>
        {drawBody()}
      </View>
      {load.isLoading && <FullScreenLoading {...bookingProvider.getLoadingMessage()} />}
      {load.isError && !load.isLoading && (
        <View style={styles.cover}>
          <FullScreenError error={load.error} retry={load.retry} />
        </View>
      )}
      <BookingDialog ref={statusDialog} handler={modalHandler} />
      <ZNKSnackbarContainer ref={notices} />
    </ZNKContainer>
  );
}

BookingScreen.navigationOptions = ({
  navigation,
}: NavigationOptionsArgument): NavigationOptions => ({
  title: readParams(navigation).bookingProvider?.getTitle() || getText('trip_booking_form_title'),
});

/** The others hold what customers have told of themselves. */
BookingScreen.trackedParams = ['owner'] satisfies (keyof BookingFormRouteParams)[];

export const BookingPage = wrapScreen(BookingScreen);

const styles = StyleSheet.create({
  page: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
