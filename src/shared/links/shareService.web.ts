import { ZNKSnackbarContainer } from '@/kits/znk';
import { getText } from '@/localisation/i18nFacade';

/** Opens the browser's share sheet. Where there is none, or it is refused, the text is copied instead. */
async function share(title: string, message: string): Promise<void> {
  try {
    await navigator.share({ title, text: message });
  } catch (error) {
    const isClosedByUser = error instanceof DOMException && error.name === 'AbortError';
    if (!isClosedByUser) await copy(message);
  }
}

async function copy(text: string): Promise<void> {
  try {
    await navigator.clipboard.writeText(text);
    ZNKSnackbarContainer.show({ message: getText('itinerary_common_copy_to_clipboard') });
  } catch (error) {
    if (__DEV__) console.warn('The text was neither shared nor copied', error);
  }
}

export const shareService = { share };
