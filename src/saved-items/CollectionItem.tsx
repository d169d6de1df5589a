import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ZNKImage } from '@/platform/ZNKImage';
import type { BookmarkCollection } from './bookmarkActions';
import { CollectionPicture } from './CollectionPicture';

const { border, color, spacing, typography } = appResources;

interface CollectionItemProps {
  item: BookmarkCollection;
  onPress: (item: BookmarkCollection) => void;
  itemHeight: number;
  itemWidth: number;
}

/** A collection to put an item into. */
export const CollectionItem = memo(function CollectionItem({
  item,
  onPress,
  itemHeight,
  itemWidth,
}: CollectionItemProps) {
  const { title, imageUrl, isShared } = item;
  const size = { width: itemWidth, height: itemHeight };
  return (
    <ZNKTouchableWrapper onPress={() => onPress(item)}>
      <View style={styles.row}>
        <View style={[styles.cover, size]}>
          {imageUrl ? (
            <ZNKImage source={{ uri: imageUrl }} style={size} />
          ) : (
            <CollectionPicture {...size} />
          )}
        </View>
        <View style={styles.texts}>
          <ZNKText variant="ui-small" numberOfLines={2} style={styles.title}>
            {title}
          </ZNKText>
          <ZNKText variant="ui-tiny" style={styles.kind}>
            {getText(
              isShared ? 'user_bookmark_item_type_public' : 'user_bookmark_item_type_private',
            )}
          </ZNKText>
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: spacing.m, paddingVertical: spacing.xs },
  cover: { borderRadius: border.radius.default, overflow: 'hidden' },
  texts: { flex: 1, justifyContent: 'center', marginHorizontal: spacing.s },
  title: { ...typography.weightMedium, color: color.uiDarkPrimary },
  kind: { color: color.uiDarkSecondary },
});
