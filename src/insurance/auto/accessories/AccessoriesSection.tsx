import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AutoSearchTracking } from '@/insurance/auto/AutoSearchTracking';
import { InfoPopupModal } from '@/insurance/shared/InfoPopupModal';
import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { ZNKCheckbox, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { type AccessoriesOffer, AccessoriesPicker } from './AccessoriesPicker';

interface AccessoriesSectionProps {
  accessories?: AccessoriesOffer | null;
  /** Both are there, or neither: then accessories aren't covered. */
  accessoriesPrice?: CurrencyValue;
  accessoriesItems?: string[];
  /** Without arguments the cover is dropped. */
  setAccessories: (accessoriesPrice?: CurrencyValue, accessoriesItems?: string[]) => void;
  productSubType: AutoSubType;
  tracking: AutoSearchTracking;
}

/** Whether the accessories of a car are covered too, and for how much. */
export function AccessoriesSection({
  accessories,
  accessoriesPrice,
  accessoriesItems,
  setAccessories,
  productSubType,
  tracking,
}: AccessoriesSectionProps) {
  const [isOpenModal, setIsOpenModal] = useState(false);
  const [isOpenInfo, setIsOpenInfo] = useState(false);
  if (!accessories?.accessories?.length || productSubType === 'MOTORCYCLE') return null;

  const openPicker = () => {
    if (isOpenModal) return;
    tracking.trackAccessoriesClick();
    setIsOpenModal(true);
  };
  const drop = () => {
    setAccessories();
    // The second tap of a double tap would open the picker.
    noteChangeUnderFinger();
  };
  return (
    <View>
      <View style={styles.header}>
        <View style={styles.checkbox}>
          <ZNKCheckbox
            value={Boolean(accessoriesPrice)}
            smartKey={{
              label: 'ins_auto_form_accessories_label',
              accessibilityLabel: 'ins_auto_form_accessories_label',
            }}
            onChange={accessoriesPrice ? drop : openPicker}
            style={styles.noPadding}
          />
        </View>
        <ZNKTouchableWrapper
          accessibilityLabel={getText('ins_auto_form_accessories_info_title')}
          onPress={() => setIsOpenInfo(true)}
        >
          <View style={styles.info}>
            <InfoIcon width={24} height={24} accentColor={color.uiBluePrimary} />
          </View>
        </ZNKTouchableWrapper>
      </View>
      {accessoriesPrice && (
        <ZNKTouchableWrapper smartKey="ins_auto_form_accessories_value_button" onPress={openPicker}>
          <View style={styles.value}>
            <View style={styles.valueTexts}>
              <ZNKText style={styles.valueLabel}>
                {getText('ins_auto_form_accessories_value_label')}
              </ZNKText>
              <ZNKText style={styles.edit}>
                {getText('ins_auto_form_accessories_edit_label')}
              </ZNKText>
            </View>
            <ZNKText style={styles.price}>
              {currencyValueFormatter.format(accessoriesPrice)}
            </ZNKText>
          </View>
        </ZNKTouchableWrapper>
      )}
      <InfoPopupModal
        isVisible={isOpenInfo}
        onClose={() => setIsOpenInfo(false)}
        title={getText('ins_auto_form_accessories_info_title')}
        description={getText('ins_auto_form_accessories_info_description')}
      />
      <ModalWithHeader
        isVisible={isOpenModal}
        title={getText('ins_auto_form_accessories_modal_title')}
        themeColor={color.brandKarvelBlue}
        onCloseButtonPress={() => setIsOpenModal(false)}
      >
        <AccessoriesPicker
          accessories={accessories}
          accessoriesPrice={accessoriesPrice}
          accessoriesItems={accessoriesItems}
          onSave={(price, items) => {
            setAccessories(price, items);
            setIsOpenModal(false);
          }}
        />
      </ModalWithHeader>
    </View>
  );
}

const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  checkbox: { flex: 1 },
  noPadding: { padding: 0 },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  value: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    marginTop: spacing.xs,
    padding: spacing.s,
    borderRadius: border.radius.default,
    backgroundColor: color.uiBlueLight,
  },
  valueTexts: { flex: 1 },
  valueLabel: { color: color.uiDarkPrimary },
  edit: { ...typography.uiTiny, color: color.uiBluePrimary },
  price: { ...typography.weightMedium, flexShrink: 1, color: color.uiDarkPrimary },
});
