import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import FullScreenModal from '@/view-description/components/FullScreenModal';

/** A page behind a press, which looks the same on the page of every place, whatever its node says. */
export const DescribedFullScreenModal = (props: ComponentProps<typeof FullScreenModal>) => (
  <View style={styles.trigger}>
    <FullScreenModal
      {...props}
      closeIconColor={undefined}
      style={undefined}
      styleSheet={undefined}
      styleSheetGroup={undefined}
    />
  </View>
);

const styles = StyleSheet.create({ trigger: { marginHorizontal: appResources.spacing.m } });
