import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccessoriesPicker } from '@/insurance/auto/accessories/AccessoriesPicker';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import { RenewalSection } from './RenewalSection';
import { getAccessoriesSelected } from './renewalPrices';
import type { PolicyAccessories } from './renewalReview';

interface RenewalAccessoriesSectionProps {
  policyAccessories: PolicyAccessories;
  /** The plan has another price then, for which this section makes way. */
  onChangeAccessories: (accessoriesPrice: CurrencyValue, accessoriesItems: string[]) => void;
  onOpenModal: () => void;
}

/** Which accessories of a car are covered, and for how much. */
export function RenewalAccessoriesSection({
  policyAccessories,
  onChangeAccessories,
  onOpenModal,
}: RenewalAccessoriesSectionProps) {
  const [isOpenModal, setIsOpenModal] = useState(false);
  const [change, setChange] = useState<Parameters<typeof onChangeAccessories>>();
  const { defaultPrice, minPrice } = policyAccessories;
  const selected = getAccessoriesSelected(policyAccessories);
  const open = () => {
    setIsOpenModal(true);
    onOpenModal();
  };
  const close = () => setIsOpenModal(false);
  return (
    <RenewalSection title={getText('ins_car_insurance_renewal_accessories')}>
      <View style={styles.content}>
        <View>
          <ZNKText variant="ui-tiny" ink="secondary">
            {getText('ins_car_insurance_renewal_accessories_value')}
          </ZNKText>
          <ZNKText variant="title-2">{currencyValueFormatter.format(defaultPrice)}</ZNKText>
        </View>
        {selected.length > 0 && (
          <View style={styles.accessories}>
            <ZNKText variant="ui-tiny" ink="secondary">
              {getText('ins_car_insurance_renewal_accessories_label')}
            </ZNKText>
            {selected.map(({ value, label, icon }) => (
              <View key={value} style={styles.accessory}>
                <CdnImage source={{ uri: icon }} resizeMode="contain" style={styles.icon} />
                <ZNKText variant="ui-small" style={styles.label}>
                  {label}
                </ZNKText>
              </View>
            ))}
          </View>
        )}
        <ZNKButton
          text={getText('ins_car_insurance_renewal_change_accessories_label')}
          variant="secondary"
          onPress={open}
        />
      </View>
      <ModalWithHeader
        isVisible={isOpenModal}
        title={getText('ins_auto_form_accessories_modal_title')}
        themeColor={color.brandKarvelBlue}
        onCloseButtonPress={close}
        // A modal that vanished at once would leave the second of two quick taps to the page below.
        onModalHide={() => {
          if (!change) return;
          setChange(undefined);
          onChangeAccessories(...change);
        }}
      >
        <AccessoriesPicker
          accessories={policyAccessories}
          accessoriesItems={selected.map(({ value }) => value)}
          accessoriesPrice={
            currencyValueFormatter.trackingAmount(defaultPrice) === 0 ? minPrice : defaultPrice
          }
          requiredAcc={false}
          onSave={(...chosen) => {
            setChange(chosen);
            close();
          }}
        />
      </ModalWithHeader>
    </RenewalSection>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  content: { gap: spacing.m, padding: spacing.m },
  accessories: { gap: spacing.xs },
  accessory: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  icon: { width: 16, height: 16 },
  label: { flex: 1 },
});
