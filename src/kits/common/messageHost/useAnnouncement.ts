import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { isiOS } from '@/platform/operatingSystem';

/** Reads out what a message says, where the phone does not by itself: an iPhone knows no live regions. */
export function useAnnouncement(message?: { title?: string; message?: string }) {
  useEffect(() => {
    if (!message || !isiOS()) return;
    AccessibilityInfo.announceForAccessibility(
      [message.title, message.message].filter(Boolean).join('. '),
    );
  }, [message]);
}
