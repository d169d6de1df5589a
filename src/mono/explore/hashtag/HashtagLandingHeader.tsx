import { StyleSheet, View } from 'react-native';
import { ZNKImage, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { MerchandisingBanner } from '../components/MerchandisingBanner';
import type { TopicQuery } from '../exploreDiscoveryApi';
import type { HashtagHeaderInfo } from '../exploreItems';
import { HashtagInterestButton } from './HashtagInterestButton';

interface HashtagLandingHeaderProps {
  data: HashtagHeaderInfo;
  allQueryParams: TopicQuery;
  isLoggedIn: boolean;
  /** Whether hashtags can be added to the traveller's interests at all. */
  hasInterestButton: boolean;
}

/** What a hashtag is about, above its posts. */
export function HashtagLandingHeader({
  data,
  hasInterestButton,
  ...visitor
}: HashtagLandingHeaderProps) {
  const { icon, title, subtitle, addedToInterest, merchandising } = data;
  return (
    <>
      <MerchandisingBanner
        storefront={merchandising?.storefront}
        pageName={merchandising?.pageName}
      />
      <View style={styles.header}>
        <View style={styles.iconBox}>
          {icon ? <ZNKImage source={{ uri: icon }} style={styles.icon} /> : null}
        </View>
        <View style={styles.texts}>
          <View style={styles.titles}>
            <ZNKText variant="title-2" ink="white">
              {title}
            </ZNKText>
            {subtitle ? (
              <ZNKText variant="ui-tiny" style={styles.subtitle}>
                {subtitle}
              </ZNKText>
            ) : null}
          </View>
          {hasInterestButton && addedToInterest !== null && (
            <HashtagInterestButton data={data} {...visitor} />
          )}
        </View>
      </View>
    </>
  );
}

const { color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    marginTop: spacing.m,
    paddingHorizontal: spacing.m,
    backgroundColor: color.uiDarkPrimary,
  },
  iconBox: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: spacing.s,
    borderRadius: 12,
    backgroundColor: color.uiDarkStain,
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, justifyContent: 'center' },
  titles: { marginBottom: spacing.xs },
  subtitle: { ...typography.weightMedium, color: color.uiLightSecondary },
});
