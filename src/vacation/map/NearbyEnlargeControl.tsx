import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKButton } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { VacationFullScreenModalHeader } from '@/vacation/shared/VacationFullScreenModal';

interface NearbyEnlargeControlProps {
  landmarkName?: string;
  onEnlarge: () => void;
  onDwindle: () => void;
}

/** Lets fingers move the map, and takes it from them again. */
export function NearbyEnlargeControl({
  landmarkName,
  onEnlarge,
  onDwindle,
}: NearbyEnlargeControlProps) {
  const [isEnlarged, setIsEnlarged] = useState(false);
  const enlarge = () => {
    setIsEnlarged(true);
    onEnlarge();
  };
  const dwindle = () => {
    setIsEnlarged(false);
    onDwindle();
  };
  if (isEnlarged) {
    return (
      <VacationFullScreenModalHeader
        title={getText('vacation_landmark_tab_header_nearby')}
        subtitle={landmarkName}
        onClose={dwindle}
      />
    );
  }
  return (
    <View pointerEvents="box-none" style={styles.place}>
      <ZNKButton
        size="small"
        variant="secondary"
        text={getText('vacation_landmark_enlarge_map_text')}
        style={appResources.elevation.raised}
        onPress={enlarge}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingTop: appResources.spacing.m },
});
