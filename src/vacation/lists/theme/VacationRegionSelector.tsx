import { StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { VacationRegionTray, type VacationRegionTrayProps } from './VacationRegionTray';

/** Says in a header which region is chosen, and opens the others. */
export const VacationRegionSelector = ({
  onTrayOpen,
}: Pick<VacationRegionTrayProps, 'onTrayOpen'>) => (
  <VacationRegionTray onTrayOpen={onTrayOpen}>
    {(label) => (
      <View style={styles.place}>
        <View style={styles.pill}>
          <ZNKText
            variant="ui-small"
            ink="primary-interactive"
            numberOfLines={1}
            style={styles.label}
          >
            {label}
          </ZNKText>
          <View>
            <ChevronDownIcon width={16} height={16} accentColor={color.brandKarvelBlue} />
          </View>
        </View>
      </View>
    )}
  </VacationRegionTray>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  place: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  pill: {
    maxWidth: 160,
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    paddingHorizontal: spacing.s,
    borderRadius: spacing.xxs,
    backgroundColor: color.uiLightPrimary,
  },
  label: { flexGrow: 1, flexShrink: 1, textAlign: 'center' },
});
