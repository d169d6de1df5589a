import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid } from '@/platform/operatingSystem';
import { BackTouchable, type HeaderBackButtonProps } from './BackTouchable';

export function HeaderBackButton(props: HeaderBackButtonProps) {
  return <BackTouchable {...props} style={isAndroid() && styles.android} />;
}

const styles = StyleSheet.create({
  android: { padding: appResources.spacing.ml, paddingLeft: 0 },
});
