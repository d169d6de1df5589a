import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncement } from '@/kits/common/messageHost/useAnnouncement';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { R, ZNKText } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { CopyText, type CopyTextProps } from './CopyText';

/** In milliseconds. */
const READING_TIME = 2000;

/** Copies a text and says so where it was pressed: the edges of a described page may be out of sight. */
function CopyWithNotice({ children, ...copy }: Omit<CopyTextProps, 'onCopy'>) {
  const [notice, setNotice] = useState<{ message: string }>();
  useAnnouncement(notice);
  useEffect(() => {
    if (!notice) return;
    const timer = setTimeout(() => setNotice(undefined), READING_TIME);
    return () => clearTimeout(timer);
  }, [notice]);

  const tell = (_text: string, message?: string) =>
    setNotice({ message: message || getText('itinerary_common_copy_to_clipboard') });
  return (
    <CopyText {...copy} onCopy={tell}>
      {children}
      {notice && (
        <View accessibilityLiveRegion="polite" style={styles.notice}>
          <CheckIcon width={16} height={16} accentColor={R.color.uiLightPrimary} />
          <ZNKText variant="ui-small" numberOfLines={1} style={styles.message}>
            {notice.message}
          </ZNKText>
        </View>
      )}
    </CopyText>
  );
}

const { border, color, spacing } = R;

const styles = StyleSheet.create({
  notice: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: border.radius.default,
    backgroundColor: color.uiDarkPrimary,
  },
  message: { flexShrink: 1, marginLeft: spacing.xs, color: color.uiLightPrimary },
});

export default withStyleProvider()(CopyWithNotice);
