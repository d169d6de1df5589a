import { useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useAnnouncement } from '@/kits/common/messageHost/useAnnouncement';

/**
 * Tells a screen reader of a change that is otherwise only seen. It has to be there before the change: nobody is told
 * of a text that comes together with its place.
 */
export function Announcement({ text = '' }: { text?: string }) {
  useAnnouncement(useMemo(() => (text ? { message: text } : undefined), [text]));
  return (
    <Text accessibilityLiveRegion="polite" style={styles.unseen}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent' },
});
