import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

const { border, color, spacing } = appResources;

interface CreateCollectionItemProps {
  onPress: () => void;
  itemHeight: number;
  itemWidth: number;
}

export const CreateCollectionItem = ({
  onPress,
  itemHeight,
  itemWidth,
}: CreateCollectionItemProps) => (
  <ZNKTouchableWrapper onPress={onPress}>
    <View style={styles.row}>
      <View style={[styles.box, { width: itemWidth, height: itemHeight }]}>
        <PlusIcon accentColor={color.uiBluePrimary} />
      </View>
      <ZNKText numberOfLines={2} style={styles.title}>
        {getText('user_bookmark_create_new_collection_title')}
      </ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: border.width.thick,
    borderStyle: 'dashed',
    borderColor: color.uiBluePrimary,
    borderRadius: border.radius.default,
    backgroundColor: color.uiBlueLight,
  },
  title: { flex: 1, marginHorizontal: spacing.s, color: color.textPrimary },
});
