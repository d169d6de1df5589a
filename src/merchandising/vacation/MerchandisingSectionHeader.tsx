import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { MoreHorizontalIcon } from '@/kits/common/pictures/MoreHorizontalIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { ZNKImage } from '@/platform/ZNKImage';
import { UserEventTracker } from '@/saved-items/UserEventTracker';
import {
  MerchandisingItemTrackingParams,
  userEventLoadSubsection,
} from '@/saved-items/userTrackingEvents';
import { inactiveColor } from '@/shared/countdown/countdownHelpers';
import { type CountdownProps, withCountdownTimer } from '@/shared/countdown/withCountdownTimer';
import { MerchandisingCountdown } from './MerchandisingCountdown';
import type { VacationMerchandisingSection } from './VacationMerchandisingSection';

interface MerchandisingSectionHeaderProps {
  sectionData: VacationMerchandisingSection;
  /** The section's place in its list, from 0. Without it no press is tracked. */
  sectionIndex?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onSectionTitlePress?: (
    section: VacationMerchandisingSection,
    link: string,
    sectionIndex?: number,
  ) => void;
}

function trackPress(
  { sectionId, sectionName, items = [] }: VacationMerchandisingSection,
  link: string,
  sectionIndex: number,
) {
  UserEventTracker.trackEvent(
    userEventLoadSubsection({
      subSection: [sectionId, sectionName].join('|'),
      subSectionPosition: sectionIndex + 1,
      deeplinkUrl: link,
      aggregatedItems: MerchandisingItemTrackingParams.aggregatedItems,
      aggregatedItemsVolume: items.length,
    }),
  );
}

function SectionHeader({
  sectionData,
  sectionIndex,
  containerStyle,
  onSectionTitlePress,
  remaining,
  expired,
}: MerchandisingSectionHeaderProps & CountdownProps) {
  const { title, subtitle, iconTitle, link, countdown, style = {} } = sectionData;
  const press = useOpeningPress(() => {
    if (!link) return;
    if (sectionIndex !== undefined) trackPress(sectionData, link, sectionIndex);
    onSectionTitlePress?.(sectionData, link, sectionIndex);
  });
  if (!title && !subtitle) return null;

  const titleColor = expired ? inactiveColor : style.titleColor || color.textPrimary;
  const subtitleColor = expired ? inactiveColor : style.subtitleColor || color.textSecondary;
  const content = (
    <>
      {iconTitle ? (
        <ZNKImage source={{ uri: iconTitle }} resizeMode="contain" style={styles.icon} />
      ) : null}
      <View style={styles.texts}>
        {title ? (
          <ZNKText variant="title-1" numberOfLines={1} style={{ color: titleColor }}>
            {title}
          </ZNKText>
        ) : null}
        {subtitle ? (
          <ZNKText variant="ui-small" numberOfLines={2} style={{ color: subtitleColor }}>
            {subtitle}
          </ZNKText>
        ) : null}
      </View>
      {countdown?.endTimestamp ? (
        <MerchandisingCountdown
          timestamp={countdown.endTimestamp}
          remaining={remaining}
          boxColor={countdown.boxColor}
          textColor={countdown.textColor}
          style={styles.countdown}
        />
      ) : link ? (
        <LinkDisplay {...sectionData} />
      ) : null}
    </>
  );
  const barStyle = [styles.bar, containerStyle];
  if (!link) return <View style={barStyle}>{content}</View>;
  return (
    <PressArea accessibilityRole="link" onPress={press} style={barStyle}>
      {content}
    </PressArea>
  );
}

/** The heading of a section of vacation, with its link or the time that it still has. */
export const MerchandisingSectionHeader = withCountdownTimer(SectionHeader);

function LinkDisplay({ linkDisplayText, linkDisplayType }: VacationMerchandisingSection) {
  const Icon = linkDisplayType === 'MEATBALLS' ? MoreHorizontalIcon : ChevronRightIcon;
  return (
    <View style={styles.link}>
      {linkDisplayText ? (
        <ZNKText variant="title-3" numberOfLines={1} style={styles.linkText}>
          {linkDisplayText}
        </ZNKText>
      ) : (
        <Icon accentColor={color.uiBluePrimary} />
      )}
    </View>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 64, paddingLeft: spacing.m },
  icon: { width: 24, height: 24, marginRight: spacing.s },
  texts: { flex: 1, marginRight: spacing.m },
  countdown: { justifyContent: 'center', height: 64, marginRight: spacing.m },
  link: { maxWidth: '50%', padding: spacing.m },
  linkText: { color: color.uiBluePrimary },
});
