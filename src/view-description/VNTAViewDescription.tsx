import { StyleSheet, View } from 'react-native';
import type { ViewDescriptionData } from '@/platform/viewDescription/types';
import AppViewDescription from './AppViewDescription';

interface VNTAViewDescriptionProps {
  rootTag: number;
  /** The description, on Android as a JSON text. */
  data?: ViewDescriptionData;
  /** The look: "preview-set", "detail-tray-set" or "detail-set". */
  variant?: string;
}

/** A description that the host shows inside a screen of its own. */
export const VNTAViewDescription = ({ rootTag, data, variant }: VNTAViewDescriptionProps) => (
  <View style={styles.page}>
    <AppViewDescription data={data} variant={variant} rootTag={rootTag} />
  </View>
);

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } });
