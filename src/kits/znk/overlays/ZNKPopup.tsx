import type { ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { ZNKText } from '../controls/ZNKText';
import { ZNKTouchableWrapper } from '../controls/ZNKTouchableWrapper';
import type { WithSmartKeyProps } from '../support/smartKeys';
import { ZNKUtil } from '../support/ZNKUtil';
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
    // A high card stays clear of an iPhone's status bar.
    marginVertical: ZNKUtil.getStatusBarHeight(),
  };
  return (
    <View style={[styles.card, size, { backgroundColor: theme.lightPrimary }]}>
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroller}
        contentContainerStyle={styles.rows}
      >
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
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Large letters, a keyboard or a small window may leave less room than it needs. */
  card: { flexShrink: 1, borderRadius: border.radius.default },
  /** Else it would make a phone's card as high as the window. */
  scroller: { flexGrow: 0 },
  rows: { paddingBottom: spacing.m },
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
