import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

interface MasonryFooterProps {
  isLoading: boolean;
  /** Given when the last page has failed: pulling a list down isn't possible everywhere. */
  onRetry?: () => void;
  children?: ReactNode;
}

/** The end of a list of posts. */
export const MasonryFooter = ({ isLoading, onRetry, children }: MasonryFooterProps) => (
  <View>
    {onRetry ? (
      // Stays while the page is on its way, else a second tap would meet the post above.
      <View style={styles.retry}>
        <ZNKButton
          variant={ZNKButton.VARIANT.OUTLINE_WHITE}
          smartKey="hashtag_lp_retry_button_text"
          loading={isLoading}
          onPress={onRetry}
        />
      </View>
    ) : (
      isLoading && <ActivityIndicator size="small" color={color.uiDarkSecondary} />
    )}
    {children}
    <View style={{ height: ZNKUtil.isIphoneX() ? spacing.xl : spacing.m }} />
  </View>
);

const { color, spacing } = appResources;
const styles = StyleSheet.create({ retry: { alignItems: 'center', marginTop: spacing.m } });
