import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { ZNKCardView, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import type { AddOnWidgetHandle } from '../BaseBookingProductAddOnProvider';
import type { ProductAddOnInformation } from '../bookingRecords';
import { LineSeparator } from '../LineSeparator';
import type { VisaServiceDisplay } from './visaRecords';

const { color, spacing, typography } = appResources;

interface VisaServiceAddOnWidgetProps extends ProductAddOnInformation {
  ref?: Ref<AddOnWidgetHandle>;
}

/** What the visa's service does for the customer. There is nothing to choose. */
export function VisaServiceAddOnWidget({
  visaBookingAddonServiceDisplay,
  ref,
}: VisaServiceAddOnWidgetProps) {
  useImperativeHandle(ref, () => ({ validate: () => true }), []);
  const { serviceDetailsMap: { name, title, description } = {} } =
    (visaBookingAddonServiceDisplay ?? {}) as VisaServiceDisplay;
  return (
    <ZNKCardView style={styles.card}>
      <ZNKText style={styles.name}>{name}</ZNKText>
      <LineSeparator lineColor={color.uiLightNeutral} />
      <View style={styles.details}>
        <ZNKText style={styles.title}>{title}</ZNKText>
        <View style={styles.row}>
          <View>
            <DoneIcon width={spacing.m} height={spacing.m} accentColor={color.uiGreenSecondary} />
          </View>
          <ZNKText style={styles.description}>{description}</ZNKText>
        </View>
      </View>
    </ZNKCardView>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.xs },
  name: {
    ...typography.uiSmall,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    color: color.uiDarkPrimary,
  },
  details: { paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  title: {
    ...typography.captionTiny,
    marginBottom: spacing.xs,
    color: color.uiDarkSecondary,
  },
  row: { flexDirection: 'row' },
  description: {
    ...typography.uiTiny,
    flexShrink: 1,
    marginLeft: spacing.xs,
    color: color.uiDarkPrimary,
  },
});
