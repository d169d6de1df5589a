/*
 * Loads a merchandising page and draws its sections, with placeholders while loading. Content
 * comes from `useMerchandisingContent`, and `FeedViewDescription` draws it and calls back through
 * one `events` object. Those handlers turn what is seen or pressed into tracking events, open
 * links and copy texts. They are created once, so they read the current props and content through
 * `latest`. The caller hears of results, errors and presses through optional callbacks.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';
import { copyToClipboard } from '@/platform/clipboard';
import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { useLatest } from '@/platform/useLatest';
import { BookmarkButton } from '@/saved-items/BookmarkButton';
import { ROUTE_VIDEO_PLAYER } from '@/shared/navigation/coreRouteNames';
import { type NavigationProps, withNavigation } from '@/shared/navigation/navigationCompat';
import { type FeedEvents, FeedViewDescription } from './feed/FeedViewDescription';
import { MerchandisingErrorBoundary } from './feed/MerchandisingErrorBoundary';
import type { MerchandisingContentOptions } from './feed/MerchandisingLoader';
import { MerchandisingSkeletonList } from './feed/MerchandisingSkeletonList';
import {
  createTrackingEvent,
  type FeedOrigin,
  type MerchandisingEventAction,
  type MerchandisingTrackingEvent,
  queueSeenEvent,
  sendTrackingEvent,
} from './feed/merchandisingTracking';
import { useMerchandisingContent } from './feed/useMerchandisingContent';
import type { MerchandisingSection, MerchandisingSectionItem } from './MerchandisingSection';
import { getYoutubeVideoId } from './merchandisingHelpers';
import type { WidgetProps } from './WidgetProps';
import { NativeVideoPlayer } from './widgets/NativeVideoPlayer';

export interface MerchandisingFeedProps
  extends FeedOrigin,
    Pick<
      MerchandisingContentOptions,
      'params' | 'sectionId' | 'data' | 'page' | 'sectionsPerPage'
    > {
  /** The beginning of the page, where the caller holds it already. */
  initialProps?: { initialSections?: MerchandisingSection[]; sectionPerPage?: number };
  pagination?: { itemsPerPage?: number };
  /** Hears of every press on the feed's content, too. */
  customMerchandisingTracking?: (event: MerchandisingTrackingEvent) => void;
  /**
   * Called again whenever the sections or the end flag change while the state is "loaded"; an
   * empty page gives an empty list.
   */
  onResultLoaded?: (sections: MerchandisingSection[], endOfCollections: boolean) => void;
  onMerchandisingError?: () => void;
  /** How many placeholders stand for the page while it loads. */
  skeletonCount?: number;
  /** Of the placeholders' column. */
  wrapperStyle?: StyleProp<ViewStyle>;
  testIDs?: { fvd?: string; skeleton?: string };
}

/**
 * Links of these types go to the video player screen instead of the deep link opener.
 */
const VIDEO_LINKS = ['VIDEO', 'VIDEO_360'];

/**
 * A merchandising page, or one section of it, loaded by its storefront and name. It keeps to the page that it was
 * given first: another one needs another `key`.
 */
export const MerchandisingFeed = withNavigation<MerchandisingFeedProps & NavigationProps>(
  (props) => (
    <MerchandisingErrorBoundary>
      <Feed {...props} />
    </MerchandisingErrorBoundary>
  ),
);

/**
 * Kept apart from the exported component because an error boundary catches only what its children
 * throw, not errors of the component that renders it.
 */
function Feed(props: MerchandisingFeedProps & Partial<NavigationProps>) {
  // Sections that the caller already holds count as page 1, so loading goes on from page 2. With a
  // `sectionPerPage` of 4 the feed asks for page 2 by 4 and shows 4 placeholders; without
  // `initialProps` it is page 1, 6 and 6. `skeletonCount` must stay after `sectionsPerPage`, from
  // which it takes its default.
  const {
    initialProps,
    page = initialProps ? 2 : 1,
    sectionsPerPage = initialProps ? initialProps.sectionPerPage : 6,
    skeletonCount = sectionsPerPage,
    wrapperStyle,
    testIDs,
  } = props;
  const [content, , onLoadNextItem, onLoadItemsWithFilter] = useMerchandisingContent({
    storefront: props.storefront,
    pageName: props.pageName,
    params: props.params,
    sectionId: props.sectionId,
    data: props.data,
    itemsPerPage: props.pagination?.itemsPerPage,
    initialSections: initialProps?.initialSections,
    page,
    sectionsPerPage,
  });
  const { state, isFirstFetch, sections, endOfCollections } = content;

  // An effect event sees the callbacks of the latest render without being a dependency, so a
  // caller that passes a new inline function each time causes no repeated report.
  const report = useEffectEvent(() => {
    if (state === 'loaded') props.onResultLoaded?.(sections, endOfCollections);
    if (state === 'error') props.onMerchandisingError?.();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change of the content is reported.
  useEffect(() => report(), [state, sections, endOfCollections]);

  const latest = useLatest({ ...props, content });
  // The state initialiser runs once, so `events` keeps its identity and a new render doesn't hand
  // new handlers to the widgets. The two loading functions in it are those of the first render.
  const [events] = useState((): FeedEvents => {
    const describe = (
      action: MerchandisingEventAction,
      section: MerchandisingSection,
      item?: MerchandisingSectionItem,
    ) =>
      createTrackingEvent(action, latest.current, latest.current.content.sections, section, item);

    return {
      onContentSeen(section, seen) {
        // Takes a single item and a list alike. Without an item there is still one round, which
        // reports the section alone; an empty list reports nothing.
        for (const item of [seen].flat()) {
          queueSeenEvent(describe('CONTENTS SEEN', section, item));
        }
        // Read anew at each call, since further pages may have arrived after the handlers were
        // created.
        const { sections, endOfCollections } = latest.current.content;
        const last = sections.at(-1);
        // With sections a, b and c, only c ends the feed, and only once no further pages remain.
        // `last` is undefined for an empty page.
        if (endOfCollections && last && last.sectionId === section.sectionId) {
          sendTrackingEvent(describe('END OF FEED', last));
        }
      },
      onContentClick(section, item) {
        // One event object serves both the tracking and the caller, so the two can't disagree.
        // Opening the link is left to `onNavigate`.
        const event = describe('CLICK CONTENT', section, item);
        sendTrackingEvent(event);
        latest.current.customMerchandisingTracking?.(event);
      },
      onLoadSubSection(section, pressed) {
        sendTrackingEvent(describe('LOAD SUBSECTION', section, pressed));
      },
      onNavigate(link, linkType) {
        if (!VIDEO_LINKS.includes(linkType)) {
          deepLinkOpener.openURL(link);
          return;
        }
        // A video link without a recognisable id opens nothing, and neither does one in a feed
        // without navigation.
        const videoId = getYoutubeVideoId(link);
        if (videoId) latest.current.navigation?.navigate(ROUTE_VIDEO_PLAYER, { videoId });
      },
      onLoadNextItem,
      onLoadItemsWithFilter,
      // The message is shown from the callback handed to `copyToClipboard`, not straight after the
      // call.
      onCopyText: (text) =>
        copyToClipboard(text, () =>
          ZNKSnackbarContainer.show({
            message: getText('merchandising_success_copy_coupon_code'),
            variant: 'POSITIVE',
            position: 'bottom',
            duration: 3000,
          }),
        ),
    };
  });

  // The two parts don't exclude each other: the first fetch shows placeholders alone, while a
  // later "loading" state puts them below the sections already drawn.
  return (
    <View nativeID="merchandising" testID="merchandising">
      {!isFirstFetch && (
        <FeedViewDescription
          sections={sections}
          events={events}
          testID={testIDs?.fvd}
          ActionComponent={ActionComponent}
          NativeComponents={NativeComponents}
        />
      )}
      {state === 'loading' && (
        <MerchandisingSkeletonList
          skeletons={skeletonCount}
          wrapperStyle={wrapperStyle}
          testID={testIDs?.skeleton}
        />
      )}
    </View>
  );
}

/** The button that saves an item, for those that can be saved. */
const ActionComponent: WidgetProps['ActionComponent'] = ({ attributes }) => {
  // The empty object lets an item without an action fall through to the check below instead of
  // throwing.
  const { action, spec } = attributes?.action?.actionData ?? {};
  // Without both, the button would save what the screen itself is about.
  if (action !== 'SAVED_ITEM' || !spec?.inventoryType || !spec.inventoryId) return null;
  return <BookmarkButton category={spec.inventoryType} id={spec.inventoryId} productName="merch" />;
};

/**
 * Drawn for a native component whose name isn't known here, so that an unknown name leaves a gap
 * and doesn't crash the feed. Both live outside `Feed` because a component type created during
 * rendering would be remounted each time.
 */
const Nothing = () => null;
const NativeComponents: WidgetProps['NativeComponents'] = (name) =>
  name === 'NativeVideoPlayer' ? NativeVideoPlayer : Nothing;
