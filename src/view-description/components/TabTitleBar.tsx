import { StyleSheet } from 'react-native';
import { R } from '@/kits/znk';
import TabViewTabBar, { type TabBarProps } from './TabViewTabBar';

const TabTitleBar = (props: TabBarProps) => <TabViewTabBar {...props} labelStyle={styles.label} />;

const styles = StyleSheet.create({ label: { marginVertical: R.spacing.xs } });

export default TabTitleBar;
