import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { readSeatPickerRoute } from '@/booking-form/seat-picker/readSeatPickerRoute';
import type { SeatPickerLaunchProps } from '@/booking-form/seat-picker/seatPickerRecords';
import { seatPickerScreenMap } from '@/booking-form/seat-picker/seatPickerScreenMap';
import { appResources } from '@/kits/znk/theme/appResources';
import { AndroidStatusBar } from '@/platform/AndroidStatusBar';
import { isSameContent } from '@/platform/isSameContent';
import { createAppStore } from '@/shared/store/createAppStore';
import { useAppStore } from '@/shared/store/useAppStore';
import { createLegacyNavigator } from './createLegacyNavigator';

/**
 * The seat map of an event. A redraw by the host keeps the picked seats, unless it hands over other properties:
 * those start the page over.
 */
export function SeatPickerRoot(props: SeatPickerLaunchProps) {
  const store = useAppStore(createAppStore);
  const open = () => ({
    props,
    Navigator: createLegacyNavigator(
      props.rootTag,
      seatPickerScreenMap,
      readSeatPickerRoute(props),
    ),
  });
  const [opening, setOpening] = useState(open);
  if (!isSameContent(props, opening.props)) setOpening(open());
  const { Navigator } = opening;
  return (
    <Provider store={store}>
      <View style={styles.root}>
        <AndroidStatusBar
          backgroundColor={appResources.color.brandKarvelBlue}
          barStyle="light-content"
        />
        <Navigator {...props} />
      </View>
    </Provider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
