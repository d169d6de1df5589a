import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getHeaderHeight, getHeaderPaddingTop } from './headerMetrics';
import { PromoHeaderPicture } from './PromoHeaderPicture';

/** The band at the top of the screens of promotions, in place of the navigator's header. */
export const PromoHeader = ({ children }: { children: ReactNode }) => (
  <View style={[styles.header, { height: getHeaderHeight(), paddingTop: getHeaderPaddingTop() }]}>
    <PromoHeaderPicture />
    {children}
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'stretch', overflow: 'hidden' },
});
