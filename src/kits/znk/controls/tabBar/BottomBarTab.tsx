import { StyleSheet, View } from 'react-native';
import { ownColors } from '@/kits/common/press/ownColors';
import { R } from '../../theme/R';
import { ZNKNewIndicator } from '../ZNKNewIndicator';
import { ZNKText } from '../ZNKText';
import { fitPicture, getLabelStyle, NotificationBadge, type TabContentProps } from './tabParts';

const { spacing } = R;

/** A picture above a small label. */
export function BottomBarTab({
  theme,
  label,
  smartKey,
  isActive,
  activeTabColor,
  badgeNumber,
  showIndicator,
  Icon,
  labelAccess,
}: TabContentProps) {
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        {showIndicator && <ZNKNewIndicator style={styles.indicator} />}
        <View style={styles.picture}>{Icon && fitPicture(Icon, spacing.l, theme.brand)}</View>
        {badgeNumber ? (
          <View style={styles.badge}>
            <NotificationBadge count={badgeNumber} />
          </View>
        ) : null}
      </View>
      <View {...labelAccess}>
        <ZNKText
          variant="ui-small"
          smartKey={smartKey}
          style={[isActive && ownColors, getLabelStyle(isActive, theme, activeTabColor)]}
        >
          {label}
        </ZNKText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { padding: spacing.xs },
  row: { flexDirection: 'row', justifyContent: 'center' },
  indicator: { position: 'absolute', left: -spacing.s, bottom: -spacing.xs },
  picture: { alignItems: 'center', marginBottom: spacing.xxs },
  badge: { position: 'absolute', top: 0, right: -spacing.m },
});
