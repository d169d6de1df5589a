import { StyleSheet } from 'react-native';
import { type HeaderTitleProps, TitleLines } from './TitleLines';

/** The title in a header of the card stack, which gives it the room between the two sides. */
export function LegacyHeaderTitle(props: HeaderTitleProps) {
  return <TitleLines {...props} style={styles.title} />;
}

const styles = StyleSheet.create({ title: { flex: 1 } });
