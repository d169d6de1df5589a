import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { flatListKeyExtractor } from '@/shared/forms/flatListKeyExtractor';

interface HelpCenterSelfServiceButtonListProps<Item> {
  data: readonly Item[];
  title: string;
  textExtractor: (item: Item) => string;
  iconUrlExtractor: (item: Item) => string;
  onPress: (item: Item) => void;
}

/** Shortcuts to what customers can do for themselves. */
export function HelpCenterSelfServiceButtonList<Item extends object>({
  data,
  title,
  textExtractor,
  iconUrlExtractor,
  onPress,
}: HelpCenterSelfServiceButtonListProps<Item>) {
  if (data.length === 0) return null;
  return (
    <View style={styles.section}>
      <ZNKText variant="title-2" ink="secondary" style={styles.title}>
        {title}
      </ZNKText>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        data={data}
        keyExtractor={flatListKeyExtractor}
        renderItem={({ item }) => (
          <SelfServiceButton
            text={textExtractor(item)}
            iconUrl={iconUrlExtractor(item)}
            onPress={() => onPress(item)}
          />
        )}
      />
    </View>
  );
}

interface SelfServiceButtonProps {
  text: string;
  iconUrl: string;
  onPress: () => void;
}

function SelfServiceButton({ text, iconUrl, onPress }: SelfServiceButtonProps) {
  // The same component at each drawing, or the picture would be loaded anew.
  const Icon = useCallback(
    () => <ZNKImage source={{ uri: iconUrl }} style={styles.icon} />,
    [iconUrl],
  );
  return (
    <ZNKButton.IconStart
      variant="secondary"
      text={text}
      Icon={Icon}
      onPress={useOpeningPress(onPress)}
    />
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: appResources.spacing.m },
  title: { marginHorizontal: appResources.spacing.m, marginBottom: appResources.spacing.xs },
  list: {
    gap: appResources.spacing.xs,
    paddingHorizontal: appResources.spacing.m,
    paddingVertical: appResources.spacing.xxs,
  },
  icon: { width: 24, height: 24 },
});
