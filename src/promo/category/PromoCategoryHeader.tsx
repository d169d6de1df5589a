import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { PromoBackButton } from '@/promo/shared/PromoBackButton';
import { PromoHeader } from '@/promo/shared/PromoHeader';
import { PromoFilterButton, type PromoFilterButtonProps } from './PromoFilterButton';
import { PromoShareButton } from './PromoShareButton';
import type { PromoFilterGroup, PromoSortOption } from './promoCategoryQueries';

interface PromoCategoryHeaderProps
  extends Pick<PromoFilterButtonProps, 'applied' | 'trackingParams' | 'onFilter'> {
  title: string;
  filterOptions: { sort: PromoSortOption[]; filter: PromoFilterGroup[] };
  onShareButtonPress: () => void;
}

export const PromoCategoryHeader = ({
  title,
  filterOptions,
  onShareButtonPress,
  ...filterProps
}: PromoCategoryHeaderProps) => (
  <PromoHeader>
    <View style={styles.left}>
      <View style={styles.back}>
        <PromoBackButton />
      </View>
      <ZNKText variant="title-2" ink="white" numberOfLines={2} style={styles.title}>
        {title}
      </ZNKText>
    </View>
    <View style={styles.right}>
      <PromoFilterButton {...filterOptions} {...filterProps} />
      <PromoShareButton onPress={onShareButtonPress} />
    </View>
  </PromoHeader>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  /** Gives way where a language needs more for the buttons. */
  left: { flexBasis: '70%', flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  back: { width: 44, alignSelf: 'stretch' },
  title: { flexShrink: 1, lineHeight: 20 },
  right: {
    minWidth: '30%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.s,
    paddingHorizontal: spacing.s,
  },
});
