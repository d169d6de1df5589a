import phoneStorage from '@react-native-async-storage/async-storage';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKButton, ZNKSnackbarContainer, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useOneAtATime } from '@/platform/taps/useOneAtATime';
import { ImageWithFallback } from '@/shared/images/ImageWithFallback';
import { TopicFilterChip } from '../components/TopicFilterChip';
import { EXPLORE_FEED_SKIP_ONBOARDING } from '../exploreFeedConstants';
import { type Topic, type TopicGroup, updateExploreOnboarding } from './exploreOnboardingApi';

/** How many topics a first choice must have. */
const MIN_TOPICS = 3;

interface ExploreOnboardingPickerProps {
  data: TopicGroup[];
  headerImageUrl?: string;
  /** Called with the backend's answer to the choice, or with nothing after a skip. */
  onFiltersUpdated?: (result?: object) => void;
  showSkipButton?: boolean;
  /** Where the choice is offered, for the backend. */
  funnelSource?: string;
  /** Called last, when the picker isn't needed any more. */
  notifyEventToNative?: (state: 'HIDE_ONBOARDING') => void;
}

/** Lets travellers choose what interests them. */
export function ExploreOnboardingPicker({
  data,
  headerImageUrl,
  onFiltersUpdated,
  showSkipButton = true,
  funnelSource,
  notifyEventToNative,
}: ExploreOnboardingPickerProps) {
  const [selected, setSelected] = useState<Topic[]>([]);
  const [isSending, setIsSending] = useState(false);
  const oneAtATime = useOneAtATime((step: () => Promise<void>) => step());

  const toggle = (topic: Topic) =>
    setSelected((topics) => {
      const others = topics.filter(({ value }) => value !== topic.value);
      return others.length < topics.length ? others : [...topics, topic];
    });

  const finish = (result?: object) => {
    onFiltersUpdated?.(result);
    notifyEventToNative?.('HIDE_ONBOARDING');
  };

  const submit = async () => {
    setIsSending(true);
    try {
      const metadata = { ...(funnelSource && { funnel_source: funnelSource }) };
      finish(await updateExploreOnboarding({ topics: selected, metadata }));
    } catch {
      ZNKSnackbarContainer.show({
        message: getText('hashtag_landing_page_added_interest_error'),
        variant: 'ALERT',
        position: 'top',
        duration: 3000,
      });
    } finally {
      setIsSending(false);
    }
  };

  const skip = async () => {
    await phoneStorage.setItem(EXPLORE_FEED_SKIP_ONBOARDING, 'true').catch(() => {
      // Whoever skips wants to go on all the same.
    });
    finish();
  };

  return (
    <View style={styles.page}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {headerImageUrl ? (
          <ImageWithFallback
            source={{ uri: headerImageUrl }}
            resizeMode="cover"
            style={styles.picture}
          />
        ) : null}
        <ZNKText
          variant="title-1"
          ink="white"
          accessibilityRole="header"
          smartKey="explore_feed_onboarding_title"
          style={styles.title}
        />
        <ZNKText
          variant="ui-small"
          ink="white"
          smartKey="explore_feed_onboarding_description"
          style={styles.description}
        />
        {data.map(({ label, topics = [] }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the groups stay as they came, and may have the same title
          <View key={index} style={styles.group}>
            <ZNKText variant="title-2" ink="white" accessibilityRole="header" style={styles.label}>
              {label}
            </ZNKText>
            <View style={styles.topics}>
              {topics.map((topic) => (
                <TopicFilterChip
                  key={topic.value}
                  label={topic.label}
                  value={topic.value}
                  isSelected={selected.some(({ value }) => value === topic.value)}
                  onPress={toggle}
                  style={styles.topic}
                />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.actions, !showSkipButton && styles.lastAction]}>
        <ZNKButton
          smartKey="explore_feed_onboarding_button"
          disabled={selected.length < MIN_TOPICS}
          loading={isSending}
          onPress={() => oneAtATime(submit)}
        />
        {showSkipButton && (
          <ZNKButton
            variant={ZNKButton.VARIANT.TEXT_WHITE}
            smartKey="explore_feed_onboarding_button_skip"
            disabled={isSending}
            onPress={() => oneAtATime(skip)}
            style={styles.skip}
          />
        )}
      </View>
    </View>
  );
}

const { color, spacing } = appResources;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiDarkPrimary },
  content: { paddingBottom: spacing.l },
  picture: { width: '100%', height: 120 },
  title: { marginTop: spacing.xl, marginHorizontal: spacing.m, textAlign: 'center' },
  description: { marginTop: spacing.m, marginHorizontal: spacing.m, textAlign: 'center' },
  group: { marginTop: spacing.xxl, marginHorizontal: spacing.xl, alignItems: 'center' },
  label: { textAlign: 'center' },
  topics: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: spacing.m,
    marginTop: spacing.m,
  },
  topic: { marginLeft: 0, maxWidth: '100%' },
  actions: { paddingHorizontal: spacing.m, paddingTop: spacing.xxs },
  lastAction: { paddingBottom: spacing.l },
  skip: { marginVertical: spacing.xxs },
});
