import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextsByKey } from '@/cx/contactUs/data/contactUsData';
import { useStatusBarProvider } from '@/cx/shared/StatusBarProvider';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { MaintenancePicture } from '@/kits/common/pictures/MaintenancePicture';
import { KZPrimitives, useKZTheme } from '@/kits/kz';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { useLatest } from '@/platform/useLatest';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';

interface CustomerServiceUnavailableViewProps {
  /** The texts on closed channels, by key. */
  otherChannelMaintenanceCRText?: TextsByKey;
  onPressButton: () => void;
}

const { KZBrand, KZRadius } = KZPrimitives;

/** Takes the place of the page while nobody can be reached, and leads to the help center. */
export function CustomerServiceUnavailableView({
  otherChannelMaintenanceCRText: texts = {},
  onPressButton,
}: CustomerServiceUnavailableViewProps) {
  const { KZComponents } = useKZTheme();
  useStatusBarProvider(KZBrand.primary);
  const navigation = useLatest(useNavigationCompat());
  useEffect(() => {
    navigation.current.setOptions({ headerStyle: { backgroundColor: KZBrand.primary } });
  }, [navigation]);

  return (
    <View style={styles.page}>
      <AndroidStatusBar backgroundColor={KZBrand.primary} barStyle="light-content" />
      <View style={styles.picture}>
        <MaintenancePicture
          width={200}
          height={200}
          accentColor={appResources.color.lightPrimary}
        />
      </View>
      <View style={[styles.card, { backgroundColor: KZComponents.KZStyleCardBgcolor }]}>
        <ZNKText variant={ZNKText.VARIANT.TITLE_1} style={styles.text}>
          {texts.title_call_chat_email ?? ''}
        </ZNKText>
        <ZNKText
          variant={ZNKText.VARIANT.UI_SMALL}
          style={[styles.text, { color: KZComponents.KZStyleTextInkMuted }]}
        >
          {texts.description_call_chat_email ?? ''}
        </ZNKText>
        <ZNKButton.IconEnd
          variant={ZNKButton.VARIANT.CIRCULAR_PRIMARY}
          text={getText('cx_contactus_cs_unavailable_button_label')}
          Icon={LightArrow}
          onPress={() => onPressButton()}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const LightArrow = () => (
  <ChevronRightIcon width={24} height={24} accentColor={appResources.color.lightPrimary} />
);

const { spacing } = appResources;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: KZBrand.primary },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    gap: spacing.s,
    padding: spacing.l,
    borderTopLeftRadius: KZRadius.lg,
    borderTopRightRadius: KZRadius.lg,
  },
  text: { textAlign: 'center' },
  button: { elevation: 0, shadowOpacity: 0 },
});
