import { Share } from 'react-native';
import { openOnce } from '@/platform/taps/openOnce';

/** Opens the phone's share sheet. Nobody waits for it, and a sheet that is closed again is no failure. */
async function share(title: string, message: string): Promise<void> {
  try {
    await openOnce(`share ${title} ${message}`, () =>
      Share.share({ title, message }, { dialogTitle: title, subject: title }),
    );
  } catch (error) {
    if (__DEV__) console.warn('The share sheet did not open', error);
  }
}

export const shareService = { share };
