import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { BookingProviderManager } from '../BookingProviderManager';
import { type AddOnSectionType, PRODUCT_ADD_ON_TYPE } from '../bookingFormConstants';
import type { ProductAddOnInformation } from '../bookingRecords';
import { type BookingRefs, withBookingRefs } from '../page/bookingContexts';
import { SectionTitleRow } from '../SectionTitleRow';
import { ProductAddOnWidgetHolder } from './ProductAddOnWidgetHolder';

const { spacing } = appResources;

interface ProductAddOnSectionProps extends BookingRefs {
  addOnSectionType: AddOnSectionType;
  addOns?: ProductAddOnInformation[];
}

/** What belongs to the product but asks for data or consent of its own, each as its own provider draws it. */
export const ProductAddOnSection = withBookingRefs(
  ({ addOnSectionType, addOns, widgetRefs }: ProductAddOnSectionProps) =>
    addOns?.map((item, index) => {
      const { type = '', titleDisplay } = item;
      if (type === PRODUCT_ADD_ON_TYPE.TITLE) {
        return (
          <SectionTitleRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a section may hold several of one type.
            key={index}
            title={titleDisplay?.label}
            required={titleDisplay?.required}
            style={styles.title}
          />
        );
      }
      const provider =
        BookingProviderManager.getBookingProductAddOnProviderByProductAddOnType(type);
      return (
        provider && (
          <ProductAddOnWidgetHolder
            // biome-ignore lint/suspicious/noArrayIndexKey: the same.
            key={index}
            ref={widgetRefs[addOnSectionType].refTo(type)}
            item={item}
            productAddOnProvider={provider}
          />
        )
      );
    }),
);

const styles = StyleSheet.create({
  title: { marginTop: spacing.ml, marginHorizontal: spacing.m },
});
