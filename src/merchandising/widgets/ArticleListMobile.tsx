import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { TrackedAnchor } from '@/platform/TrackedAnchor';
import { VisibilityMonitor } from '@/platform/visibility/VisibilityMonitor';
import { BookmarkIcon } from '@/saved-items/BookmarkIcon';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { MobileSection } from './MobileSection';
import { WidgetImage } from './WidgetImage';

/** Articles below each other, each with its picture and its author. */
export function ArticleListMobile(props: WidgetProps) {
  const { items = [], onContentSeen, onContentClick, onNavigate } = props;
  const { properties: _, ...style } = props.style ?? {};
  return (
    <MobileSection section={{ ...props, style }} style={styles.section}>
      {items.map((item) => (
        <TrackedAnchor
          key={item.id}
          href={item.link}
          linkType={item.linkType}
          onClick={() => onContentClick?.(item)}
          onNavigate={onNavigate}
          style={styles.article}
        >
          <VisibilityMonitor
            onVisibilityChange={(isVisible) => isVisible && onContentSeen?.(item)}
            style={styles.top}
          >
            <ZNKText variant="title-3" style={styles.title}>
              {item.attributes?.title}
            </ZNKText>
            <ArticlePicture image={item.attributes?.image} />
          </VisibilityMonitor>
          <ArticleFooter {...item.attributes} />
        </TrackedAnchor>
      ))}
    </MobileSection>
  );
}

function ArticlePicture({ image }: { image?: string }) {
  const height = 0.4 * useWindowDimensions().width;
  return image ? (
    <View style={[styles.picture, { height }]}>
      <WidgetImage src={image} objectFit="cover" variant="rounded" />
    </View>
  ) : null;
}

function ArticleFooter({
  authorImage,
  authorName,
  bottomText,
  showBookmark,
  showShare,
}: NonNullable<MerchandisingSectionItem['attributes']>) {
  return (
    <View style={styles.footer}>
      {authorImage ? (
        <View style={styles.author}>
          <WidgetImage src={authorImage} width={22} height={22} variant="circle" />
        </View>
      ) : null}
      <View style={styles.texts}>
        {authorName ? (
          <ZNKText variant="ui-small" numberOfLines={1}>
            {authorName}
          </ZNKText>
        ) : null}
        {bottomText ? (
          <ZNKText variant="ui-small" ink="muted" numberOfLines={1}>
            {bottomText}
          </ZNKText>
        ) : null}
      </View>
      {showBookmark && <BookmarkIcon isSaved={false} width={16} height={16} />}
      {showShare && (
        <ShareIcon width={16} height={16} accentColor={appResources.color.uiDarkPrimary} />
      )}
    </View>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  section: { paddingTop: spacing.m, paddingBottom: spacing.l },
  article: { padding: spacing.m },
  top: { flexDirection: 'row', justifyContent: 'space-between', paddingBottom: spacing.s },
  title: { width: '60%', paddingRight: spacing.m },
  picture: { width: '40%' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  author: {
    marginRight: spacing.s - spacing.xs,
    padding: 2,
    borderWidth: border.width.thick,
    borderColor: color.uiYellowSecondary,
    borderRadius: border.radius.rounded,
  },
  texts: { flex: 1 },
});
