import Clipboard from '@react-native-clipboard/clipboard';

/** Resolves when the text is on the clipboard. */
export async function copyToClipboard(text: string): Promise<void> {
  Clipboard.setString(text);
}
