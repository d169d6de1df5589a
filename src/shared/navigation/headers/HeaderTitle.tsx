import { StyleSheet } from 'react-native';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { type HeaderTitleProps, TitleLines } from './TitleLines';

/** The title in a header of the native stack, which gives it no width of its own. */
export function HeaderTitle(props: HeaderTitleProps) {
  return <TitleLines {...props} style={styles.title} />;
}

const styles = StyleSheet.create({
  title: { maxWidth: 0.75 * ZNKUtil.getScreenWidth(), flexShrink: 1 },
});
