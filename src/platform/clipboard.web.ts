/** Resolves when the text is on the clipboard. A browser may refuse it, or not know how. */
export async function copyToClipboard(text: string): Promise<void> {
  await navigator.clipboard.writeText(text);
}
