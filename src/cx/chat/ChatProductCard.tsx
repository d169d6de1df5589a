import { StyleSheet, View } from 'react-native';
import type { ProductCategory } from '@/cx/contactUs/data/contactUsData';
import { KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { ZNKImage, ZNKTouchableWrapper } from '@/kits/znk';
import type { ZNKTouchableWrapperProps } from '@/kits/znk/controls/ZNKTouchableWrapper';
import { ChatCardEnd } from './ChatCardEnd';

interface ChatProductCardProps
  extends Partial<ProductCategory>,
    Omit<ZNKTouchableWrapperProps, 'children'> {
  index: number;
  isLoading?: boolean;
}

/** A product that a chat can be about. */
export function ChatProductCard({
  productCategoryName = '',
  productCategoryImageUrl,
  productCategoryId: _id,
  helpCenterCategoryId: _helpCenterId,
  copsProductId: _copsId,
  index,
  isLoading = false,
  disabled,
  ...touchable
}: ChatProductCardProps) {
  const { KZComponents } = useKZTheme();
  return (
    <ZNKTouchableWrapper
      {...touchable}
      disabled={disabled}
      accessibilityLabel={productCategoryName}
      accessibilityState={{ busy: isLoading }}
      testID={`button-chat-product-${index}`}
    >
      <View style={styles.row}>
        {productCategoryImageUrl ? (
          <ZNKImage
            source={{ uri: productCategoryImageUrl }}
            resizeMode="cover"
            style={styles.icon}
            testID={`icon-chat-product-${index}`}
          />
        ) : null}
        <KZText
          variant="uiLarge"
          ink={disabled ? 'KZStyleTextInkMuted' : 'KZStyleTextInkPrimary'}
          style={styles.name}
          testID={`label-chat-product-${index}`}
        >
          {productCategoryName}
        </KZText>
        <ChatCardEnd
          index={index}
          isLoading={isLoading}
          iconColor={
            disabled ? KZComponents.KZStyleIconInkMuted : KZComponents.KZStyleIconInkAction
          }
        />
      </View>
    </ZNKTouchableWrapper>
  );
}

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: KZSize.xl4,
    gap: KZSize.md,
    paddingVertical: KZSize.md,
    paddingHorizontal: KZSize.lg,
  },
  icon: { width: 16, height: 16 },
  name: { flex: 1 },
});
