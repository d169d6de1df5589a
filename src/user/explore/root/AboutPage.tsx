import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { FlatList, Linking, StyleSheet, View } from 'react-native';
import { QuorvantaLogo } from '@/kits/common/pictures/QuorvantaLogo';
import { ZNKCollapsible, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { deviceInfo } from '@/platform/deviceInfo';
import { openOnce } from '@/platform/taps/openOnce';
import { UserProviderModule } from '@/platform/UserProviderModule';
import { wrapScreen } from '@/shared/screens/wrapScreen';
import { fetchTravelLicense } from './fetchTravelLicense';
import { readSoftwareLicenses, type SoftwareLicenseEntry } from './softwareLicenses';

/** Says which application this is, and whose work it stands on. */
function About() {
  const { data: licenses } = useQuery({
    queryKey: ['software_licenses'],
    queryFn: readSoftwareLicenses,
  });
  return (
    <FlatList
      data={licenses}
      keyExtractor={({ key }, index) => `${index} ${key}`}
      renderItem={({ item }) => <SoftwareLicense license={item} />}
      ListHeaderComponent={AboutHeader}
      stickyHeaderIndices={[0]}
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content}
    />
  );
}

About.navigationOptions = () => ({ title: getText('user_page_title_about_us') });

export const AboutPage = wrapScreen(About);

function AboutHeader() {
  const { data: travelLicense } = useQuery({
    queryKey: ['travel_license', UserProviderModule.getLocale()],
    queryFn: fetchTravelLicense,
  });
  const lines = travelLicense?.split('|').filter(Boolean) ?? [];
  return (
    <View style={styles.header}>
      <View style={styles.product}>
        <View accessible accessibilityRole="image" accessibilityLabel={BRAND} style={styles.logo}>
          <QuorvantaLogo width={40} height={40} />
          <ZNKText variant="headline" ink="primary-interactive">
            {BRAND}
          </ZNKText>
        </View>
        <ZNKText variant="ui-small">{`Version ${deviceInfo.getApplicationVersion()}`}</ZNKText>
        <ZNKText variant="ui-small">
          {`Copyright © ${new Date().getFullYear()} ${deviceInfo.getApplicationName()}`}
        </ZNKText>
        {lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change their places, and may repeat.
          <ZNKText key={index} variant="ui-small" style={styles.centred}>
            {/* A browser gives a text without any character no height. */}
            {line.trim() || ' '}
          </ZNKText>
        ))}
      </View>
      <ZNKText variant="title-2" accessibilityRole="header" style={styles.centred}>
        Open Source Licenses
      </ZNKText>
    </View>
  );
}

const BRAND = 'Quorvanta';

function SoftwareLicense({ license: { key, url, data } }: { license: SoftwareLicenseEntry }) {
  // Some licences are as long as a chapter, and there are hundreds.
  const [isOpened, setIsOpened] = useState(false);
  return (
    <ZNKCollapsible headerText={key} onOpen={() => setIsOpened(true)}>
      {isOpened && (
        <>
          {url ? <LicenseLink url={url} /> : null}
          <ZNKText variant="ui-tiny" style={[styles.band, styles.text]}>
            {data}
          </ZNKText>
        </>
      )}
    </ZNKCollapsible>
  );
}

const LicenseLink = ({ url }: { url: string }) => (
  <ZNKTouchableWrapper
    accessibilityRole="link"
    onPress={() => openOnce(url, () => Linking.openURL(url)).catch(() => {})}
  >
    <View style={styles.band}>
      <ZNKText variant="title-3" ink="primary-interactive">
        {url}
      </ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.uiLightPrimary },
  content: { paddingBottom: spacing.xxxl + ZNKUtil.getBottomInsetHeight() },
  header: { paddingBottom: spacing.m, backgroundColor: color.uiLightPrimary },
  product: {
    minHeight: 250,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.m,
  },
  logo: {
    width: 200,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s,
    marginBottom: spacing.m,
  },
  centred: { textAlign: 'center' },
  band: { padding: spacing.m, backgroundColor: color.uiLightNeutral },
  text: { borderTopWidth: border.width.thin, borderTopColor: color.uiLightSecondary },
});
