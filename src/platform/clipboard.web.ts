/** A browser may refuse, or not know how. */
export async function copyToClipboard(text: string, onCopied?: () => void): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
  } catch {
    return;
  }
  onCopied?.();
}
