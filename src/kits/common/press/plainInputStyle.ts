import { StyleSheet, type TextStyle } from 'react-native';
import { isIphone } from '@/platform/phoneSystem';
import { withoutOutline } from './withoutOutline';

/**
 * Takes from a text input what its platform adds, so that its box and its focus are drawn around it. An
 * iPhone centres a typed line only without a line height.
 */
export const plainInputStyle = (): TextStyle => (isIphone() ? styles.onIphone : styles.plain);

const plain = { minWidth: 0, margin: 0, padding: 0, ...withoutOutline };

const styles = StyleSheet.create({ plain, onIphone: { ...plain, lineHeight: 0 } });
