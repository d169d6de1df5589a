import type { ShareContent } from 'react-native';
import { shareService } from '@/shared/links/shareService';

/**
 * Opens the browser's share sheet, with the address as a part of the text, so that it can be copied too. On an
 * Android phone the message already holds it.
 */
export const shareContent = ({
  title = '',
  message = '',
  url = '',
}: ShareContent & { url?: string }) =>
  shareService.share(
    title,
    message.includes(url) ? message : [message, url].filter(Boolean).join('\n'),
  );
