import { StyleSheet, View } from 'react-native';
import { raised } from '@/kits/common/raised';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { NearbyMarkerIcon } from './NearbyMarkerIcon';

interface NearbyMarkerProps {
  name?: string;
  type?: string;
  isActive?: boolean;
}

/** A bubble whose tip stands on its place. Without a name it is the sign alone. */
export function NearbyMarker({ name, type, isActive = false }: NearbyMarkerProps) {
  const icon = <NearbyMarkerIcon type={type} isActive={isActive} />;
  if (!name) return icon;
  return (
    <View style={styles.marker}>
      <View style={[styles.bubble, isActive && styles.activeBubble]}>
        {icon}
        <ZNKText
          variant="ui-tiny"
          ink={isActive ? 'white' : 'primary'}
          numberOfLines={2}
          style={styles.name}
        >
          {name}
        </ZNKText>
      </View>
      <View style={[styles.tip, isActive && styles.activeTip]} />
    </View>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  bubble: {
    ...raised(4),
    width: 100,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    padding: spacing.xxs,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
  activeBubble: { width: 110, backgroundColor: color.uiBluePrimary },
  name: { width: 55, fontWeight: '600' },
  tip: {
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderTopWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: color.uiLightPrimary,
  },
  activeTip: { borderTopColor: color.uiBluePrimary },
});
