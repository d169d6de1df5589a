import { StyleSheet, Text, View } from 'react-native';

interface CoachmarkMessageBubbleProps {
  message?: string;
  buttonText?: string;
}

/** The label only looks like a button: a tap anywhere on the screen closes the coachmark. */
export function CoachmarkMessageBubble({
  message = '',
  buttonText = 'OK',
}: CoachmarkMessageBubbleProps) {
  return (
    <View style={styles.bubble}>
      <Text style={[styles.text, styles.message]}>{message}</Text>
      <View style={styles.button}>
        <Text style={[styles.text, styles.label]}>{buttonText}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    marginHorizontal: 16,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: '#FFF',
  },
  text: { fontSize: 14, lineHeight: 22 },
  message: { flex: 1, paddingHorizontal: 8, paddingVertical: 16, letterSpacing: -0.15 },
  button: {
    width: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(246,246,246)',
  },
  label: { fontWeight: 'bold', color: 'rgb(7, 112, 205)' },
});
