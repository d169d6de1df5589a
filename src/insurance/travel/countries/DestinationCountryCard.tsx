import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { CountryOption } from '../travelForms';

interface DestinationCountryCardProps {
  countryData: CountryOption;
  onCrossClick: (country: CountryOption) => void;
}

/** A chosen country, with a cross that takes it away. */
export const DestinationCountryCard = ({
  countryData,
  onCrossClick,
}: DestinationCountryCardProps) => (
  <View style={styles.card}>
    <ZNKText style={styles.label}>{countryData.label}</ZNKText>
    <ZNKTouchableWrapper
      smartKey="ins_flight_cti_destination_country_card_item_remove_button"
      accessibilityLabel={getText('general_remove_accessibility_label', {
        name: countryData.label,
      })}
      onPress={() => onCrossClick(countryData)}
    >
      <View style={styles.cross}>
        <CloseIcon width={20} height={20} accentColor={color.uiDarkSecondary} />
      </View>
    </ZNKTouchableWrapper>
  </View>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    maxWidth: ZNKUtil.getScreenWidth() - 3 * spacing.l,
    marginTop: spacing.xs,
    marginRight: spacing.xs,
    borderWidth: border.width.thick,
    borderRadius: border.radius.default,
    borderColor: color.uiLightSecondary,
    backgroundColor: color.uiLightPrimary,
  },
  label: { flexShrink: 1, paddingVertical: spacing.xs, paddingLeft: spacing.s },
  cross: { width: 32, alignItems: 'center', justifyContent: 'center' },
});
