import { type Ref, useImperativeHandle, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useShake } from '@/kits/common/motion/useShake';
import { appResources } from '@/kits/znk/theme/appResources';
import { setBookingPrice, setBookingProductSpecificAddOns } from '@/shared/store/bookingActions';
import type {
  AddOnWidgetHandle,
  BaseBookingProductAddOnProvider,
} from '../BaseBookingProductAddOnProvider';
import type { ProductAddOnInformation } from '../bookingRecords';
import {
  type AddOnHolderHandle,
  type BookingDataProps,
  type BookingResponseProps,
  withBookingData,
  withBookingResponse,
} from '../page/bookingContexts';

interface ProductAddOnWidgetHolderProps extends BookingDataProps, BookingResponseProps {
  item: ProductAddOnInformation;
  productAddOnProvider: BaseBookingProductAddOnProvider;
  ref: Ref<AddOnHolderHandle>;
}

/** Gives an add-on its place, and shakes it when it isn't complete. */
export const ProductAddOnWidgetHolder = withBookingResponse(
  withBookingData(
    ({
      item,
      productAddOnProvider,
      bookingResponse,
      bookingData,
      ref,
    }: ProductAddOnWidgetHolderProps) => {
      const dispatch = useDispatch();
      const widgetRef = useRef<AddOnWidgetHandle>(null);
      const topView = useRef<View>(null);
      const { shake, shakeStyle } = useShake();

      useImperativeHandle(
        ref,
        () => ({
          validate() {
            const widget = widgetRef.current;
            if (!widget?.validate) return true;
            const isComplete = widget.validate();
            if (!isComplete) shake();
            return isComplete;
          },
          getTopViewRef: () => topView,
        }),
        [shake],
      );

      return (
        <Animated.View style={[styles.holder, shakeStyle]}>
          <View ref={topView} collapsable={false}>
            {productAddOnProvider.createProductAddOnWidget(
              item,
              bookingResponse,
              bookingData,
              widgetRef,
              (...result) => dispatch(setBookingProductSpecificAddOns(...result)),
              (...line) => dispatch(setBookingPrice(...line)),
            )}
          </View>
        </Animated.View>
      );
    },
  ),
);

const styles = StyleSheet.create({ holder: { marginBottom: appResources.spacing.s } });
