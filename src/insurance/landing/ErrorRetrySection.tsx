import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RefreshIcon } from '@/kits/common/pictures/RefreshIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';

interface ErrorRetrySectionProps {
  title: string;
  retry: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Stands in place of a part of a page that has failed. All of it can be pressed. */
export const ErrorRetrySection = ({ title, retry, style }: ErrorRetrySectionProps) => (
  <ZNKTouchableWrapper onPress={givingWay(retry)}>
    <View style={[styles.section, style]}>
      <ZNKText variant="ui-small" style={styles.title}>
        {title}
      </ZNKText>
      <View style={styles.retry}>
        <ZNKText variant="ui-small" style={styles.retryText}>
          {getText('ins_error_section_retry_text')}
        </ZNKText>
        <RefreshIcon width={12} height={12} accentColor={color.uiDarkSecondary} />
      </View>
    </View>
  </ZNKTouchableWrapper>
);

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  section: { alignItems: 'center', justifyContent: 'center' },
  title: { color: color.uiDarkNeutral, textAlign: 'center' },
  retry: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, marginTop: spacing.xxs },
  retryText: { color: color.uiDarkSecondary },
});
