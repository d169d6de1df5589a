import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/kits/common/press/PressArea';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import type { InterestItem } from '../exploreDiscoveryApi';
import { useHashtagInterest } from '../useHashtagInterest';

interface HashtagPreferenceItemProps {
  item: InterestItem;
  /** False for one that was removed here. The list knows it, since it forgets rows that are far away. */
  isAdded: boolean;
  onChange: (item: InterestItem, isAdded: boolean) => void;
}

/** One interest, which can be removed, and added again for as long as the page is open. */
export const HashtagPreferenceItem = memo(function HashtagPreferenceItem({
  item,
  isAdded,
  onChange,
}: HashtagPreferenceItemProps) {
  const { title, subtitle, topicId, deeplink } = item;
  const { isLoading, handleAddToInterest, handleRemoveFromInterest } = useHashtagInterest(
    topicId,
    isAdded,
    (isAddedNow) => onChange(item, isAddedNow),
  );
  const change = useOneAtATime(isAdded ? handleRemoveFromInterest : handleAddToInterest);

  const label = getText(
    isAdded ? 'hashtag_cust_preference_page_remove' : 'hashtag_cust_preference_page_add',
  );
  const texts = (
    <>
      <ZNKText variant="ui-small" ink="white" style={typography.weightMedium}>
        {title}
      </ZNKText>
      {subtitle ? (
        <ZNKText variant="ui-tiny" style={styles.subtitle}>
          {subtitle}
        </ZNKText>
      ) : null}
    </>
  );
  return (
    <View style={styles.row}>
      {deeplink ? (
        <PressArea
          accessibilityRole="link"
          onPress={() => deepLinkOpener.openURL(deeplink)}
          style={styles.texts}
        >
          {texts}
        </PressArea>
      ) : (
        <View style={styles.texts}>{texts}</View>
      )}
      <ZNKButton
        size="small"
        variant={ZNKButton.VARIANT.CIRCULAR_OUTLINE_WHITE}
        text={label}
        accessibilityLabel={[label, title].filter(Boolean).join(', ')}
        disabled={isLoading}
        onPress={() => change({ funnel_source: 'HASHTAG_PREFERENCE_PAGE' })}
      />
    </View>
  );
});

const { color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  texts: { flex: 1 },
  subtitle: { color: color.uiLightSecondary },
});
