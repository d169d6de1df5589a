import {
  type ComponentType,
  createContext,
  type FunctionComponent,
  type RefObject,
  use,
} from 'react';
import type { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { PullSectionsHandle } from '@/kits/common/scroll/PullSectionsView';
import { copyStatics } from '@/platform/copyStatics';
import { ModalHandler } from '@/platform/HandledModal';
import type { ScreenStatics } from '@/shared/navigation/types';
import { STD_BOOKING_REDUCER } from '@/shared/store/baseReducerKeys';
import type { AddOnSectionType } from '../bookingFormConstants';
import type { BookingDataType, BookingPageResponse } from '../bookingRecords';
import type { ProfileCardHandle } from '../ProfileCard';
import { createRefMap, type RefMap } from './createRefMap';

/** Makes a wrapper that hands a component, beside its own properties, what the page around it knows. */
const createWrapper =
  <Given extends object>(useGiven: () => Given) =>
  <Props extends Given>(
    Component: ComponentType<Props> & ScreenStatics,
  ): FunctionComponent<Omit<Props, keyof Given>> & ScreenStatics => {
    const Inner = Component as ComponentType<object>;
    const WithGiven = (props: object) => <Inner {...props} {...useGiven()} />;
    return copyStatics(WithGiven, Component);
  };

export interface BookingDataProps {
  /** What has been entered so far. */
  bookingData: BookingDataType;
}

export const selectBookingData = (state: unknown): BookingDataType =>
  (state as { [STD_BOOKING_REDUCER]: BookingDataType })[STD_BOOKING_REDUCER];

export const withBookingData = createWrapper(
  (): BookingDataProps => ({ bookingData: useSelector(selectBookingData) }),
);

export interface BookingResponseProps {
  /** The answer that the page shows. */
  bookingResponse: BookingPageResponse;
}

export const BookingResponseContext = createContext<BookingResponseProps>({ bookingResponse: {} });

export const withBookingResponse = createWrapper(() => use(BookingResponseContext));

/** Stands around the widget of an add-on. */
export interface AddOnHolderHandle {
  /** Whether the customer may go on. */
  validate: () => boolean | undefined;
  getTopViewRef: () => RefObject<View | null>;
}

/**
 * What the page asks before the customer goes on, and scrolls to where something is missing. A component registers
 * with its `ref`: `ref={contactRef}`, `ref={travelerRefs.refTo(position)}`.
 */
export interface BookingRefs {
  contactRef: RefObject<ProfileCardHandle | null>;
  /** By the position among all travelers: adults, then children, then infants. */
  travelerRefs: RefMap<number, ProfileCardHandle>;
  /** By the type of the add-on. */
  widgetRefs: Record<AddOnSectionType, RefMap<string, AddOnHolderHandle>>;
  scrollViewRef: RefObject<Omit<PullSectionsHandle, 'scrollToAbove'> | null>;
}

export const createBookingRefs = (): BookingRefs => ({
  contactRef: { current: null },
  travelerRefs: createRefMap(),
  widgetRefs: { MANDATORY: createRefMap(), OPTIONAL: createRefMap(), GENERAL: createRefMap() },
  scrollViewRef: { current: null },
});

export const BookingRefsContext = createContext(createBookingRefs());

export const withBookingRefs = createWrapper(() => use(BookingRefsContext));

/** What the checks of the sections read, and whom they tell. */
export type SectionState = BookingDataProps & BookingResponseProps & BookingRefs;

export const withSectionState = createWrapper(
  (): SectionState => ({
    bookingData: useSelector(selectBookingData),
    ...use(BookingResponseContext),
    ...use(BookingRefsContext),
  }),
);

export interface ModalHandlerProps {
  /** Every modal of the page goes through `HandledModal` with it. */
  modalHandler: ModalHandler;
}

export const ModalHandlerContext = createContext<ModalHandlerProps>({
  modalHandler: new ModalHandler(),
});

export const withModalHandler = createWrapper(() => use(ModalHandlerContext));
