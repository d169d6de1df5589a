import { Children, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';

/** The sections of a renewal, one below the other. */
export const RenewalPage = ({ children }: PropsWithChildren) => (
  <ScrollView
    style={styles.page}
    contentContainerStyle={{ paddingBottom: ZNKUtil.getBottomInsetHeight() }}
  >
    {Children.map(Children.toArray(children), (section, index) => (
      <View testID={`component-renewal-${index}`}>{section}</View>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightStain },
});
