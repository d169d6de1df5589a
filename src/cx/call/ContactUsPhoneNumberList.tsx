import { StyleSheet, View } from 'react-native';
import { ZNKImage, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface ContactUsPhoneNumber {
  number: string;
  description?: string;
  /** The address of a picture. */
  icon?: string;
  metadata?: { status?: string } | null;
}

interface ContactUsPhoneNumberListProps {
  item: ContactUsPhoneNumber;
  onPress: (number: string) => void;
  isDisabled?: boolean;
}

/** One entry of a list of phone numbers. */
export function ContactUsPhoneNumberList({
  item: { number, description, icon, metadata },
  onPress,
  isDisabled = false,
}: ContactUsPhoneNumberListProps) {
  const status = metadata?.status;
  return (
    <ZNKTouchableWrapper disabled={isDisabled} onPress={() => onPress(number)}>
      <View style={styles.row}>
        <ZNKImage source={{ uri: icon ?? '' }} resizeMode="contain" style={styles.icon} />
        <View style={styles.texts}>
          <ZNKText variant="ui-small">{number}</ZNKText>
          <ZNKText variant="ui-tiny" ink="secondary">
            {description}
          </ZNKText>
        </View>
        {status ? (
          <View style={styles.status}>
            <View style={styles.dot} />
            <ZNKText variant="ui-small" ink="secondary">
              {status}
            </ZNKText>
          </View>
        ) : null}
      </View>
    </ZNKTouchableWrapper>
  );
}

const { border, color, spacing } = appResources;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    gap: spacing.s,
    paddingVertical: spacing.s,
    borderBottomWidth: border.width.thick,
    borderBottomColor: color.borderDivide,
  },
  icon: { width: spacing.l, height: spacing.l },
  texts: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  dot: {
    width: spacing.s,
    height: spacing.s,
    borderRadius: border.radius.rounded,
    backgroundColor: color.lightSecondary,
  },
});
