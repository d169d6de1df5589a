import { ScrollView, StyleSheet, View } from 'react-native';
import { KZButton } from '@/kits/kz';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { PromoEmptyPicture } from '@/promo/shared/PromoEmptyPicture';

interface PromoEmptyStateProps {
  title?: string;
  subtitle?: string;
  /** Without it there is no button. */
  buttonLabel?: string;
  buttonAction?: () => void;
}

export const PromoEmptyState = ({
  title = getText('promo_generic_empty_state_title'),
  subtitle = getText('promo_generic_empty_state_subtitle'),
  buttonLabel,
  buttonAction = () => {},
}: PromoEmptyStateProps) => (
  <ScrollView contentContainerStyle={styles.content}>
    <PromoEmptyPicture />
    <ZNKText variant="title-2" style={styles.title}>
      {title}
    </ZNKText>
    <ZNKText variant="ui-small" style={styles.subtitle}>
      {subtitle}
    </ZNKText>
    {buttonLabel ? (
      <View>
        <KZButton label={buttonLabel} onPress={buttonAction} />
      </View>
    ) : null}
  </ScrollView>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 170, padding: spacing.l },
  title: { marginTop: spacing.m, fontWeight: '600', textAlign: 'center' },
  subtitle: { marginTop: spacing.xxs, marginBottom: spacing.m, textAlign: 'center' },
});
