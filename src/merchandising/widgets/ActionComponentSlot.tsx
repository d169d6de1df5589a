import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '@/platform/operatingSystem';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { ItemZIndexOrder } from './itemLayers';

interface ActionComponentSlotProps {
  item: MerchandisingSectionItem;
  Component?: WidgetProps['ActionComponent'];
}

/**
 * The upper right corner of an item's picture, for what can be done with the item. Stands beside the link of the item,
 * since a press on the one must not open the other.
 */
export const ActionComponentSlot = ({ item, Component }: ActionComponentSlotProps) =>
  Component ? (
    <View pointerEvents="box-none" style={[styles.slot, isWeb() && shade]}>
      <View style={styles.content}>{Component(item)}</View>
    </View>
  ) : null;

const shade = {
  backgroundImage:
    'linear-gradient(to top right, transparent 50%, rgba(0, 0, 0, 0.2) 75%, rgba(0, 0, 0, 0.4))',
} as ViewStyle;

const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: ItemZIndexOrder.actionComponent,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
  },
  content: { zIndex: ItemZIndexOrder.actionComponent + 1 },
});
