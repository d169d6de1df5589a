import type { ComponentType } from 'react';
import { BaseBookingProductAddOnProvider } from '@/booking-form/StandardizedBookingForm';
import type { AddOnWidgetProps } from './AddOnWidgetProps';

type Given = Parameters<BaseBookingProductAddOnProvider['createProductAddOnWidget']>;

/** Names the widget by a function, so that its module runs when the form first draws it. */
export const createAddOnProvider = (getWidget: () => ComponentType<AddOnWidgetProps>) => () =>
  class extends BaseBookingProductAddOnProvider {
    createProductAddOnWidget(
      ...[item, bookingResponse, bookingData, widgetRef, setAddOnSpec]: Given
    ) {
      const Widget = getWidget();
      return <Widget {...{ item, bookingResponse, bookingData, setAddOnSpec }} ref={widgetRef} />;
    }
  };
