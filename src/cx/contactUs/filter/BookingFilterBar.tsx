import { StyleSheet, View } from 'react-native';
import { FilterType } from '@/cx/contactUs/data/bookingFilterEnums';
import { ContactUsModal } from '@/cx/contactUs/notices/ContactUsModal';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { KZButton, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { DrawnLater } from '@/platform/DrawnLater';
import { ProductTypeFilterTray } from './ProductTypeFilterTray';
import { PurchaseStatusFilterTray } from './PurchaseStatusFilterTray';
import { type FilterSectionOptions, useFilterSection } from './useFilterSection';

interface BookingFilterBarProps extends FilterSectionOptions {
  disabled?: boolean;
}

/** Narrows the booking cards by purchase status and by product. */
export function BookingFilterBar({ disabled = false, ...options }: BookingFilterBarProps) {
  const { cardFilter, trackFunctionBySectionName } = options;
  const section = useFilterSection(options);
  const { KZComponents } = useKZTheme();
  if (!section.isShowFilterSection) return null;

  const activeStyle = {
    backgroundColor: KZComponents.KZUiBtngroupBgColorSelected,
    activeBackgroundColor: KZComponents.KZUiBtngroupBgColorSelected,
    borderColor: KZComponents.KZUiBtngroupBgColorSelected,
    color: KZComponents.KZUiBtngroupInkSelected,
  };
  const inactiveStyle = {
    backgroundColor: KZComponents.KZUiBtngroupBgColorInactive,
    activeBackgroundColor: KZComponents.KZUiBtngroupBgColorInactive,
    borderColor: KZComponents.KZUiBtngroupBgColorInactive,
    color: KZComponents.KZUiBtngroupInkInactive,
  };

  return (
    <View style={styles.bar} testID="frame-booking-filter">
      <KZText ink="KZStyleTextInkSecondaryOncolorbgInvert" testID="label-booking-filter">
        {getText('cx_contactus_filter_title')}
      </KZText>
      {section.filters.map(({ label, value, testId }) => (
        <View key={value} testID={testId}>
          <KZButton
            size="NORMAL"
            label={label}
            TrailingIcon={ChevronDownIcon}
            disabled={disabled}
            buttonStyle={section.isFilterActive(value) ? activeStyle : inactiveStyle}
            onPress={() => section.handleToggleFilterSelect(value)}
          />
        </View>
      ))}
      <DrawnLater>
        <ContactUsModal
          show={section.toggledFilter === FilterType.TRANSACTION_STATUS}
          title={getText('cx_contactus_purchase_status')}
          onDismiss={section.handleCloseModal}
        >
          <PurchaseStatusFilterTray
            purchaseStatusFilter={cardFilter.transactionStatus}
            transactionStatusFilterList={section.transactionStatusFilterList}
            handleUpdateFilter={section.handleUpdatePurchaseStatusFilter}
          />
        </ContactUsModal>
        <ContactUsModal
          show={section.toggledFilter === FilterType.PRODUCT_TYPE}
          title={getText('cx_contactus_product_type')}
          onDismiss={section.handleCloseModal}
        >
          <ProductTypeFilterTray
            productTypeFilter={cardFilter.productType}
            productTypeFilterList={section.productTypeFilterList}
            handleUpdateFilter={(products) =>
              section.handleSetCardFilter(FilterType.PRODUCT_TYPE, products)
            }
            onDismiss={section.handleCloseModal}
            trackFunctionBySectionName={trackFunctionBySectionName}
          />
        </ContactUsModal>
      </DrawnLater>
    </View>
  );
}

const { KZBrand, KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    flexWrap: 'wrap',
    gap: KZSize.sm,
    paddingHorizontal: KZSize.lg,
    paddingBottom: KZSize.md,
    backgroundColor: KZBrand.primary,
  },
});
