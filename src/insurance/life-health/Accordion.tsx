import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { ChevronUpIcon } from '@/kits/common/pictures/ChevronUpIcon';
import { ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { noteChangeUnderFinger } from '@/platform/taps/secondTap';

interface AccordionProps<Item> {
  items: readonly Item[];
  /** Stands before the chevron. */
  renderHeader: (item: Item) => ReactNode;
  renderContent: (item: Item) => ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  /** Of a header with its content. */
  sectionStyle?: StyleProp<ViewStyle>;
}

/**
 * Sections of which one at most is open. Other items leave it open by its place:
 *
 *     <Accordion items={benefits} renderHeader={({ title }) => <ZNKText>{title}</ZNKText>} renderContent={…} />
 */
export function Accordion<Item>({
  items,
  renderHeader,
  renderContent,
  headerStyle,
  sectionStyle,
}: AccordionProps<Item>) {
  const [openIndex, setOpenIndex] = useState<number>();
  return items.map((item, index) => {
    const isOpen = index === openIndex;
    const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: a section is its place.
      <View key={index} style={sectionStyle}>
        <ZNKTouchableWrapper
          accessibilityState={{ expanded: isOpen }}
          onPress={() => {
            // The section that closes moves others to where a second tap goes.
            noteChangeUnderFinger();
            setOpenIndex(isOpen ? undefined : index);
          }}
        >
          <View style={[styles.header, headerStyle]}>
            <View style={styles.title}>{renderHeader(item)}</View>
            <Chevron accentColor={appResources.color.uiBluePrimary} />
          </View>
        </ZNKTouchableWrapper>
        {isOpen && renderContent(item)}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: appResources.spacing.xs },
  title: { flex: 1 },
});
