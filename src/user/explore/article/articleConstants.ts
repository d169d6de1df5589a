/** Under this name the login learns where the reader came from. */
export const PRODUCTNAME_ARTICLE = 'orvel';

/** How an article begins: with a title bar, with its picture, or at once. */
export const HEADER_TYPE_APP_BAR = 'APP_BAR';
export const HEADER_TYPE_DEFAULT = 'DEFAULT';
export const HEADER_TYPE_NONE = 'NONE';

/** A page of the web in place of a description. */
export const LAYOUT_WEBVIEW = 'WebView';
