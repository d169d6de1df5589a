import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { createThemedStyles } from '@/kits/kz/theme/createThemedStyles';
import { ZNKText } from '@/kits/znk';
import { isiOS } from '@/platform/operatingSystem';

interface SpeedyFooterProps extends Pick<ViewProps, 'onLayout'> {
  /** Who gets the insurance, in one line below all else. */
  recipientInfo?: string;
}

/** Lies over the lower edge of a page. `useRoomUnder` keeps the page's end clear of it. */
export function SpeedyFooter({
  recipientInfo,
  onLayout,
  children,
}: PropsWithChildren<SpeedyFooterProps>) {
  const styles = useStyles();
  return (
    <View style={styles.footer} onLayout={onLayout}>
      {children}
      {recipientInfo ? (
        <View style={styles.recipient}>
          <ZNKText variant="caption-micro" ink="primary-interactive" numberOfLines={1}>
            {recipientInfo}
          </ZNKText>
        </View>
      ) : null}
      {isiOS() && <View style={styles.inset} />}
    </View>
  );
}

const useStyles = createThemedStyles((tokens, { KZBorder, KZSize }) =>
  StyleSheet.create({
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      borderTopWidth: KZBorder.width.thick,
      borderColor: tokens.KZStyleLineBordercolorSubtle,
      backgroundColor: tokens.KZStyleSurfaceBgcolor,
    },
    recipient: {
      paddingHorizontal: KZSize.lg,
      paddingVertical: KZSize.sm,
      backgroundColor: tokens.KZStyleSurfaceBgcolorActive,
    },
    inset: { height: KZSize.xl },
  }),
);
