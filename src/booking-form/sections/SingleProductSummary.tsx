import { Fragment } from 'react';
import { BookingProviderManager } from '../BookingProviderManager';
import { getBookingProductInformations } from '../bookingResponseSelector';
import {
  type BookingDataProps,
  type BookingResponseProps,
  withBookingData,
  withBookingResponse,
} from '../page/bookingContexts';

/** The products one below the other, each as its own provider draws it. */
export const SingleProductSummary = withBookingResponse(
  withBookingData(({ bookingResponse, bookingData }: BookingResponseProps & BookingDataProps) =>
    getBookingProductInformations(bookingResponse)?.map((information, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: products have nothing else to tell them by.
      <Fragment key={index}>
        {BookingProviderManager.getBookingProductProviderByProductType(
          information.cardDisplayType,
        )?.createVerticalProductSummaryWidget(information, bookingResponse, bookingData)}
      </Fragment>
    )),
  ),
);
