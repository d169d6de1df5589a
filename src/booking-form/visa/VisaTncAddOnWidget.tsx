import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ZNKCardView,
  ZNKCheckbox,
  ZNKSnackbarContainer,
  ZNKText,
  ZNKTouchableWrapper,
} from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import type { AddOnWidgetHandle } from '../BaseBookingProductAddOnProvider';
import type { ProductAddOnInformation } from '../bookingRecords';
import { bottomMessage } from '../bottomMessage';
import type { VisaTncDisplay } from './visaRecords';

const { border, color, spacing, typography } = appResources;

interface VisaTncAddOnWidgetProps extends ProductAddOnInformation {
  ref?: Ref<AddOnWidgetHandle>;
}

/** The terms, without which nobody gets a visa. */
export function VisaTncAddOnWidget({ visaBookingAddonTnCDisplay, ref }: VisaTncAddOnWidgetProps) {
  const [isChecked, setIsChecked] = useState(false);
  const [isError, setIsError] = useState(false);

  useImperativeHandle(
    ref,
    () => ({
      validate() {
        if (isChecked) return true;
        const message = getText('visa_booking_product_add_on_error');
        ZNKSnackbarContainer.show(bottomMessage('ALERT', message, 2000));
        setIsError(true);
        return false;
      },
    }),
    [isChecked],
  );

  const { tncDetailsMap: { checkboxTitle, infoLabel, moreInfoLabel, moreInfoLink } = {} } =
    (visaBookingAddonTnCDisplay ?? {}) as VisaTncDisplay;
  return (
    <ZNKCardView style={[styles.card, isError && styles.error]}>
      <ZNKCheckbox
        label={checkboxTitle}
        labelStyle={styles.label}
        style={styles.checkbox}
        error={isError}
        value={isChecked}
        onChange={(value) => {
          setIsChecked(value);
          setIsError(false);
        }}
      />
      <View style={styles.row}>
        <ZNKText style={styles.info}>{infoLabel}</ZNKText>
        <ZNKTouchableWrapper
          disabled={!moreInfoLink}
          onPress={() => deepLinkOpener.openURL(moreInfoLink)}
        >
          <View style={styles.more}>
            <ZNKText style={styles.moreText}>{moreInfoLabel}</ZNKText>
          </View>
        </ZNKTouchableWrapper>
      </View>
    </ZNKCardView>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.xs, padding: spacing.m },
  error: { borderWidth: border.width.thin, borderColor: color.uiRedDark },
  checkbox: { padding: 0 },
  label: { ...typography.uiSmall, color: color.uiDarkPrimary },
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: spacing.xs },
  info: { ...typography.uiTiny, flexShrink: 1, color: color.uiDarkSecondary },
  /** Larger than its text, so that a finger meets it. */
  more: { maxWidth: '50%', margin: -spacing.s, padding: spacing.s, marginLeft: 0 },
  moreText: { ...typography.captionMicro, ...typography.weightBold, color: color.uiBluePrimary },
});
