import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { KZText } from '@/kits/kz';
import { ZNKHtmlText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface BacklogAnnouncementProps {
  title: string;
  /** Marked-up text. */
  description: string;
}

/** Says that answers take longer than usual. */
export const BacklogAnnouncement = memo(({ title, description }: BacklogAnnouncementProps) => (
  <View testID="frame-backlog-announcement" style={styles.box}>
    <View style={styles.header}>
      <InfoIcon width={spacing.m} height={spacing.m} />
      <KZText
        variant="uiNormal"
        ink="KZStyleTextInkSecondary"
        style={styles.title}
        testID="label-title-backlog-announcement"
      >
        {title}
      </KZText>
    </View>
    <View testID="label-desc-backlog-announcement">
      <ZNKHtmlText htmlText={description} style={styles.description} />
    </View>
  </View>
));

const { border, color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  box: {
    gap: spacing.xxs,
    marginHorizontal: spacing.m,
    marginBottom: spacing.xs,
    padding: spacing.s,
    borderWidth: border.width.thin,
    borderColor: color.uiDarkStain,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightStain,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  title: { flex: 1 },
  description: { ...typography.uiSmall, color: color.uiDarkPrimary },
});
