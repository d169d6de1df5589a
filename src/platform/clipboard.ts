import Clipboard from '@react-native-clipboard/clipboard';

/** Calls `onCopied` once the text is on the clipboard. Who can't copy has nothing to confirm. */
export async function copyToClipboard(text: string, onCopied?: () => void): Promise<void> {
  try {
    Clipboard.setString(text);
  } catch {
    return;
  }
  onCopied?.();
}
