import { createContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { WidgetImage } from './WidgetImage';

/** Whether texts stand on the picture of their section, where white is what can be read. */
export const OnSectionPictureContext = createContext(false);

/** A picture behind everything else in its parent. */
export const SectionBackground = ({ image }: { image?: string }) =>
  image ? (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.behind]}>
      <WidgetImage src={image} width="100%" height="100%" objectFit="cover" />
    </View>
  ) : null;

const styles = StyleSheet.create({ behind: { zIndex: -1 } });
