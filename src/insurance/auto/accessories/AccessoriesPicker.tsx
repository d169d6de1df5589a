import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LineSeparator } from '@/booking-form/LineSeparator';
import { ZNKButton, ZNKCheckbox, ZNKSlider, ZNKSnackbarContainer, ZNKText } from '@/kits/znk';
import type { SnackbarHandle } from '@/kits/znk/controls/snackbar/createSnackbarPresenter';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import { type CurrencyValue, currencyValueFormatter } from '@/shared/money/currencyValueFormatter';

/** What of a car can be insured beside the car itself, and for how much. */
export interface AccessoriesOffer {
  accessories?: { value: string; label?: string; icon?: string }[];
  /** Also what a first choice starts with. */
  minPrice?: CurrencyValue;
  maxPrice?: CurrencyValue;
  priceStep?: CurrencyValue;
  minPriceDisplay?: string;
  maxPriceDisplay?: string;
  maxPriceDescription?: string;
}

interface AccessoriesPickerProps {
  accessories: AccessoriesOffer;
  /** The choice to start from, which is read once. */
  accessoriesPrice?: CurrencyValue;
  accessoriesItems?: readonly string[];
  /** Gets the values of the accessories in the order in which they were ticked. */
  onSave: (accessoriesPrice: CurrencyValue, accessoriesItems: string[]) => void;
  /** Whether at least one accessory must be ticked. */
  requiredAcc?: boolean;
}

const MESSAGE_TIME = 2000;

const { trackingAmount } = currencyValueFormatter;

/** The content of a full-screen modal in which accessories are ticked and their value is set. */
export function AccessoriesPicker({
  accessories: offer,
  accessoriesPrice: firstPrice = offer.minPrice,
  accessoriesItems: firstItems = [],
  onSave,
  requiredAcc = true,
}: AccessoriesPickerProps) {
  const [price, setPrice] = useState<CurrencyValue>({ ...firstPrice });
  const [items, setItems] = useState([...firstItems]);
  const messages = useRef<SnackbarHandle>(null);

  const toggle = (value: string) =>
    setItems((before) =>
      before.includes(value) ? before.filter((item) => item !== value) : [...before, value],
    );

  const apply = () => {
    if (items.length > 0 || !requiredAcc) return onSave(price, items);
    messages.current?.show({
      variant: ZNKSnackbarContainer.VARIANT.ALERT,
      message: getText('ins_auto_form_accessories_modal_no_accessories_selected_error_message'),
      position: 'bottom',
      offset: ZNKUtil.getBottomInsetHeight(),
      duration: MESSAGE_TIME,
    });
  };

  return (
    <View style={styles.page}>
      <ScrollView>
        <ZNKText style={styles.title}>
          {getText('ins_auto_form_accessories_modal_pick_accessories_label')}
        </ZNKText>
        {offer.accessories?.map(({ value, label, icon }) => (
          <View key={value} style={styles.row}>
            <ZNKCheckbox
              value={items.includes(value)}
              label={label ?? ''}
              smartKey="ins_auto_form_accessories_modal_accessory_list_item_button"
              onChange={() => toggle(value)}
              style={styles.checkbox}
            />
            <View pointerEvents="none" style={styles.icon}>
              <CdnImage source={{ uri: icon }} resizeMode="contain" style={styles.picture} />
            </View>
          </View>
        ))}
        <View style={styles.section}>
          <ZNKText style={styles.sectionTitle}>
            {getText('ins_auto_form_accessories_modal_sum_insured_label')}
          </ZNKText>
          <ZNKText style={styles.price}>{currencyValueFormatter.format(price)}</ZNKText>
          <LineSeparator />
          <View style={styles.slider}>
            <ZNKSlider
              value={trackingAmount(price)}
              step={trackingAmount(offer.priceStep) || undefined}
              minimumValue={trackingAmount(offer.minPrice)}
              maximumValue={trackingAmount(offer.maxPrice)}
              onChange={(amount: number) => setPrice((before) => ({ ...before, amount }))}
              thumbTintColor={color.brandKarvelBlue}
              accessibilityLabel={getText('ins_auto_form_accessories_modal_sum_insured_label')}
            />
            <View style={styles.limits}>
              <ZNKText style={styles.limit}>{offer.minPriceDisplay}</ZNKText>
              <ZNKText style={[styles.limit, styles.highest]}>{offer.maxPriceDisplay}</ZNKText>
            </View>
          </View>
        </View>
        {offer.maxPriceDescription ? (
          <ZNKText variant="ui-small" style={styles.note}>
            {offer.maxPriceDescription}
          </ZNKText>
        ) : null}
        <View style={styles.footer}>
          <ZNKButton
            variant={ZNKButton.VARIANT.MAIN_CTA}
            smartKey="ins_auto_form_accessories_apply_accessories_button"
            onPress={apply}
          />
        </View>
      </ScrollView>
      <ZNKSnackbarContainer ref={messages} />
    </View>
  );
}

const { border, color, spacing, typography } = appResources;

const ICON_SIZE = 24;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  title: { ...typography.title2, color: color.uiDarkPrimary, margin: spacing.m },
  row: { borderBottomWidth: border.width.thin, borderBottomColor: color.uiLightSecondary },
  /** The whole row, also below the icon. */
  checkbox: { alignSelf: 'stretch', paddingRight: 2 * spacing.m + ICON_SIZE },
  icon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: spacing.m,
    justifyContent: 'center',
  },
  picture: { width: ICON_SIZE, height: ICON_SIZE },
  section: { padding: spacing.m, marginTop: spacing.xs },
  sectionTitle: { ...typography.title2, color: color.uiDarkPrimary },
  price: {
    ...typography.title1,
    ...typography.weightMedium,
    color: color.uiDarkPrimary,
    marginVertical: spacing.s,
  },
  /** Android goes back when a finger moves sideways from nearer to the edge. */
  slider: { marginHorizontal: spacing.l },
  limits: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.m },
  limit: { ...typography.uiSmall, color: color.uiDarkSecondary, flexShrink: 1 },
  highest: { textAlign: 'right' },
  note: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    color: color.uiDarkPrimary,
    backgroundColor: color.uiYellowLight,
  },
  footer: { padding: spacing.m, paddingBottom: spacing.m + ZNKUtil.getBottomInsetHeight() },
});
