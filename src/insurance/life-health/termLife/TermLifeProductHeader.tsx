import { StyleSheet, View } from 'react-native';
import type { TermLifePageTracking } from '@/insurance/life-health/termLife/TermLifePageTracking';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { ShareIcon } from '@/kits/common/pictures/ShareIcon';
import { ZNKImage, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { findText, getText } from '@/localisation/i18nFacade';
import { useOpeningPress } from '@/platform/taps/useOpeningPress';
import { toWebLink } from '@/shared/links/productWebSite';
import { shareService } from '@/shared/links/shareService';
import { TermLifeCard } from './TermLifeCard';

interface TermLifeProductHeaderProps {
  imageUrl?: string;
  /** These three are texts, or keys of texts. */
  title?: string;
  description?: string;
  citizen?: string;
  /** Opens the page that the header stands on. */
  deepLink: string;
  tracking: TermLifePageTracking;
}

/** Says what is sold, by whom and to whom, and lets the customer tell others. */
export function TermLifeProductHeader({
  imageUrl,
  title = '',
  description = '',
  citizen = '',
  deepLink,
  tracking,
}: TermLifeProductHeaderProps) {
  const share = useOpeningPress(() => {
    shareService.share('', toWebLink(deepLink));
    tracking.trackButtonShare();
  });
  return (
    <TermLifeCard>
      <View style={styles.row}>
        <ZNKImage source={{ uri: imageUrl }} resizeMode="cover" style={styles.logo} />
        <ZNKTouchableWrapper
          accessibilityLabel={getText('general_button_share')}
          hitSlop={spacing.s}
          onPress={share}
        >
          <View>
            <ShareIcon accentColor={color.uiBluePrimary} />
          </View>
        </ZNKTouchableWrapper>
      </View>
      <ZNKText variant="title-2">{findText(title)}</ZNKText>
      <ZNKText variant="ui-small">{findText(description)}</ZNKText>
      {citizen ? (
        <View style={styles.citizen}>
          <InfoIcon width={16} height={16} accentColor={color.uiBluePrimary} />
          <ZNKText variant="ui-small" style={styles.citizenText}>
            {findText(citizen)}
          </ZNKText>
        </View>
      ) : null}
    </TermLifeCard>
  );
}

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  logo: { width: 50, height: 25 },
  citizen: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    padding: spacing.s,
    borderWidth: border.width.thick,
    borderRadius: border.radius.default,
    borderColor: color.uiBluePrimary,
    backgroundColor: color.uiBlueLight,
  },
  citizenText: { flex: 1 },
});
