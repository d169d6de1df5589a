import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { ZNKText } from '../controls/ZNKText';
import { ZNKTouchableWrapper } from '../controls/ZNKTouchableWrapper';
import type { WithSmartKeyProps } from '../support/smartKeys';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const { spacing, border } = R;

const CLOSE_BUTTON_SIZE = 24;

export interface ZNKPopupProps {
  /** Null: as wide as the container allows. */
  width?: number | null;
  maxWidth?: number | null;
  minHeight?: number | null;
  height?: number;
  /** The address of a picture above the title. */
  image?: string;
  title?: string;
  showCloseButton?: boolean;
  onCloseButtonPress?: () => void;
  closeButtonSmartKey?: WithSmartKeyProps['smartKey'];
  children?: ReactNode;
}

/** The card of a dialog. Its owner puts it into a modal. */
export function ZNKPopup({
  width = 320,
  maxWidth = 600,
  minHeight = 200,
  height,
  image,
  title,
  showCloseButton = false,
  onCloseButtonPress,
  closeButtonSmartKey,
  children,
}: ZNKPopupProps) {
  const theme = useTheme();
  const titleRole = useOverlayTitle();
  const size = {
    width: width ?? undefined,
    maxWidth: maxWidth ?? undefined,
    minHeight: minHeight ?? undefined,
    height,
  };
  return (
    <View style={[styles.card, size, { backgroundColor: theme.lightPrimary }]}>
      {image ? (
        <View style={styles.imageFrame}>
          <Image source={{ uri: image }} style={[styles.image, { width: size.width }]} />
        </View>
      ) : null}
      {showCloseButton && (
        <View style={styles.closeButton}>
          <ZNKTouchableWrapper smartKey={closeButtonSmartKey} onPress={onCloseButtonPress}>
            <View accessibilityLabel={spokenLabel('close')}>
              <CloseIcon
                width={CLOSE_BUTTON_SIZE}
                height={CLOSE_BUTTON_SIZE}
                accentColor={image ? theme.lightPrimary : theme.darkSecondary}
              />
            </View>
          </ZNKTouchableWrapper>
        </View>
      )}
      {title ? (
        <ZNKText
          {...titleRole}
          variant="title-1"
          style={[styles.title, showCloseButton && !image && styles.titleBesideButton]}
        >
          {title}
        </ZNKText>
      ) : null}
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: border.radius.default, paddingBottom: spacing.m },
  imageFrame: {
    borderTopLeftRadius: border.radius.default,
    borderTopRightRadius: border.radius.default,
    overflow: 'hidden',
  },
  image: { minHeight: 180 },
  closeButton: {
    position: 'absolute',
    top: spacing.m,
    right: spacing.m,
    width: CLOSE_BUTTON_SIZE,
    height: CLOSE_BUTTON_SIZE,
    zIndex: 1,
    borderRadius: border.radius.default,
    overflow: 'hidden',
  },
  title: { paddingVertical: spacing.ml, paddingHorizontal: spacing.m },
  titleBesideButton: { marginRight: spacing.m + CLOSE_BUTTON_SIZE },
  content: { paddingTop: spacing.xs, paddingHorizontal: spacing.m },
});
