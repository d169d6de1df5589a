import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ZNKCheckbox } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { DEBUG_SETTING_REDUCER } from '@/shared/store/baseReducerKeys';
import { actionSetNavigationCache } from '@/shared/store/debugSettingAction';
import {
  type DebugSettingState,
  ENABLE_NAVIGATION_CACHE,
} from '@/shared/store/debugSettingReducer';
import { SettingsSection } from './SettingsSection';
import { wrapScreen } from './wrapScreen';

interface DebugState {
  [DEBUG_SETTING_REDUCER]: DebugSettingState;
}

/** For those who build the application, so its texts are in English only. */
function DebugSettings() {
  const dispatch = useDispatch();
  const isCacheEnabled = useSelector(
    (state: DebugState) => state[DEBUG_SETTING_REDUCER][ENABLE_NAVIGATION_CACHE],
  );
  return (
    <View style={styles.page}>
      <SettingsSection title="Options">
        <ZNKCheckbox
          value={isCacheEnabled}
          label="Enable navigation cache (development mode)"
          onChange={() => dispatch(actionSetNavigationCache(!isCacheEnabled))}
        />
      </SettingsSection>
    </View>
  );
}

DebugSettings.navigationOptions = { title: 'RN debug settings', headerRight: null };

export const DebugSettingsScreen = wrapScreen(DebugSettings);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: appResources.color.uiLightStain },
});
