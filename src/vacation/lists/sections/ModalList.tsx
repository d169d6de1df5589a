import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { MerchandisingSectionHeader } from '@/merchandising/vacation/MerchandisingSectionHeader';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';
import type { MerchSectionProps } from './MerchSectionProps';
import { useItemModal } from './useItemModal';

/** Items below each other by their titles, each of which opens over the page. */
export function ModalList(section: MerchSectionProps) {
  const { openItem, modal } = useItemModal(section);
  const { sectionData, sectionIndex, onSectionTitlePress } = section;
  const { items = [] } = sectionData;
  if (items.length === 0) return null;
  return (
    <View style={styles.section}>
      <MerchandisingSectionHeader
        sectionData={sectionData}
        sectionIndex={sectionIndex}
        onSectionTitlePress={onSectionTitlePress}
      />
      {items.map((item, index) => (
        <ZNKTouchableWrapper
          key={flatListKeyExtractor(item, index)}
          onPress={() => openItem(item, index)}
        >
          <View style={styles.row}>
            <ZNKText variant="ui-small" numberOfLines={2} style={styles.text}>
              {item.attributes?.title}
            </ZNKText>
            <View>
              <ChevronRightIcon accentColor={color.uiBluePrimary} />
            </View>
          </View>
        </ZNKTouchableWrapper>
      ))}
      {modal}
    </View>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  section: { paddingBottom: spacing.xl, backgroundColor: color.uiLightPrimary },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    borderBottomWidth: border.width.thin,
    borderBottomColor: color.borderSubtle,
  },
  text: { flexShrink: 1 },
});
