import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { SmartKeyProvider, useTheme } from '@/kits/znk';
import { findText } from '@/localisation/i18nFacade';
import { Sample } from './Sample';

const smartKeys = { i18n: { t: findText }, a11y: { t: findText }, isDev: false };

/** A part of a page: as wide as the screen, and with the texts of its root. */
export function PageSample({ label, children }: PropsWithChildren<{ label: string }>) {
  const { lightNeutral } = useTheme();
  return (
    <Sample label={label}>
      <SmartKeyProvider value={smartKeys}>
        <View style={[styles.page, { backgroundColor: lightNeutral }]}>{children}</View>
      </SmartKeyProvider>
    </Sample>
  );
}

const styles = StyleSheet.create({ page: { marginHorizontal: -16 } });
