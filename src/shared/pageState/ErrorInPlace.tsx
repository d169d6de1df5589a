import { StyleSheet, View } from 'react-native';
import type { ServiceError } from '@/shared/services/ServiceError';
import { FullScreenError } from './FullScreenError';

interface ErrorInPlaceProps {
  error?: ServiceError;
  retry?: () => void;
}

/** Takes the room that the rest of a page leaves, where `FullScreenError` alone would cover the page. */
export const ErrorInPlace = (failure: ErrorInPlaceProps) => (
  <View style={styles.place}>
    <FullScreenError {...failure} style={styles.error} />
  </View>
);

const styles = StyleSheet.create({ place: { flex: 1 }, error: { width: '100%' } });
