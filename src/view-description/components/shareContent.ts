import { Share, type ShareContent } from 'react-native';
import { openOnce } from '@/platform/taps/openOnce';

/** Opens the phone's share sheet. Nobody waits for what comes of it. */
export async function shareContent(content: ShareContent): Promise<void> {
  try {
    await openOnce(`share ${JSON.stringify(content)}`, () => Share.share(content, {}));
  } catch (error) {
    if (__DEV__) console.warn('The share sheet did not open', error);
  }
}
