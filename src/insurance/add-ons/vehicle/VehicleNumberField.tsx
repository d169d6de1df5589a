import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import { InfoPopupModal } from '@/insurance/shared/InfoPopupModal';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface VehicleNumberFieldProps extends ComponentProps<typeof IconInputField> {
  infoTitle: TextKey;
  infoDescription: TextKey;
}

/** A number that few know by heart, with a button that tells where it stands. */
export function VehicleNumberField({
  infoTitle,
  infoDescription,
  ...field
}: VehicleNumberFieldProps) {
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const title = getText(infoTitle);
  return (
    <View style={styles.row}>
      <IconInputField {...field} style={styles.field} />
      <ZNKTouchableWrapper accessibilityLabel={title} onPress={() => setIsInfoOpen(true)}>
        <View style={styles.info}>
          <InfoIcon accentColor={appResources.color.uiBluePrimary} />
        </View>
      </ZNKTouchableWrapper>
      <InfoPopupModal
        isVisible={isInfoOpen}
        onClose={() => setIsInfoOpen(false)}
        title={title}
        description={getText(infoDescription)}
      />
    </View>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  field: { flex: 1 },
  /** On the line of the field's text, and larger than the icon, so that a finger meets it. */
  info: {
    marginTop: spacing.xxl - spacing.xs,
    marginRight: -spacing.xs,
    padding: spacing.xs,
  },
});
