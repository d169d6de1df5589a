import { StyleSheet } from 'react-native';

/** A text of so few letters stays in one piece, whatever stands beside it. */
const SHORT = 16;

/** Lets a long text beside others in a row leave them their room, without being squeezed into a letter a line. */
export const roomFor = (text: unknown) => String(text ?? '').length > SHORT && styles.long;

const styles = StyleSheet.create({ long: { flexShrink: 1, minWidth: '30%' } });
