import { deepLinkOpener } from '@/platform/deepLinkOpener';
import { isAndroid } from '@/platform/operatingSystem';

/** Android's browser can't show a document by itself. */
const GOOGLE_DOC = 'https://docs.google.com/viewer?url=';

/** Escapes what would end a value inside the query of another address, or change it. */
export const escapeInQuery = (url: string) => url.replace(/[%&#+]/g, encodeURIComponent);

/** Shows a policy, a form or any other document. */
export function openDocInAppBrowser(url: string | null | undefined): void {
  deepLinkOpener.openURL(url && isAndroid() ? GOOGLE_DOC + escapeInQuery(url) : url);
}

/** Shows a web page, or whatever else a link of the backend leads to. */
export function openLinkInAppBrowser(url: string | null | undefined): void {
  deepLinkOpener.openURL(url);
}
