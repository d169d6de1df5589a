import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid } from '@/platform/operatingSystem';
import { BackTouchable, type HeaderBackButtonProps } from './BackTouchable';

export function LegacyHeaderBackButton({ onPress }: Pick<HeaderBackButtonProps, 'onPress'>) {
  return <BackTouchable onPress={onPress} style={[styles.box, isAndroid() && styles.android]} />;
}

const { m, xs } = appResources.spacing;
const styles = StyleSheet.create({
  box: { paddingVertical: m, paddingLeft: m, paddingRight: xs },
  android: { paddingLeft: 18 },
});
