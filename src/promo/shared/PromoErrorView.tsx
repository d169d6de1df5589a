import { StyleSheet, View } from 'react-native';
import { NoConnectionPicture } from '@/kits/common/pictures/NoConnectionPicture';
import { ServerErrorPicture } from '@/kits/common/pictures/ServerErrorPicture';
import { KZButton } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { givingWay } from '@/platform/taps/secondTap';

interface PromoErrorViewProps {
  /** Without it the picture's place stays empty. */
  errorState?: 'NETWORK_ERROR' | 'SERVER_ERROR';
  onRetry?: () => void;
}

/** Stands where promotions could not be shown. Only the picture tells the reason. */
export function PromoErrorView({ errorState, onRetry }: PromoErrorViewProps) {
  const Picture = errorState === 'NETWORK_ERROR' ? NoConnectionPicture : ServerErrorPicture;
  return (
    <View style={styles.place}>
      <View style={styles.picture}>
        {errorState && <Picture width={150} height={150} accentColor={ink} fillColor={ink} />}
      </View>
      <ZNKText variant="title-2" style={styles.text}>
        {getText('promo_default_error_title')}
      </ZNKText>
      <ZNKText variant="ui-small" style={[styles.text, styles.subtitle]}>
        {getText('promo_default_error_subtitle')}
      </ZNKText>
      {onRetry && (
        <View>
          <KZButton
            label={getText('promo_default_error_retry_button')}
            onPress={givingWay(onRetry)}
          />
        </View>
      )}
    </View>
  );
}

const { color, spacing } = appResources;
const ink = color.uiDarkSecondary;

const styles = StyleSheet.create({
  place: {
    height: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.l,
  },
  picture: { width: 150, height: 150, marginBottom: spacing.m },
  text: { textAlign: 'center' },
  subtitle: { marginTop: spacing.xxs, marginBottom: spacing.ml },
});
