import type { ShareContent } from 'react-native';
import { shareService } from '@/shared/links/shareService';

/** Opens the browser's share sheet, with the address as a part of the text, so that it can be copied too. */
export const shareContent = ({ title = '', message, url }: ShareContent & { url?: string }) =>
  shareService.share(title, [message, url].filter(Boolean).join('\n'));
