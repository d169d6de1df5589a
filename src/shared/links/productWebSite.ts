/** Every link of the application begins with it. */
export const DEEPLINK_SCHEME = 'quorvanta://';

/** The product's web site, which shows in a browser what the application shows on a phone. */
export const PRODUCT_WEB_URL = 'https://www.quorvanta.com/';

/** The same for phones. Articles are shared from there. */
export const MOBILE_WEB_URL = 'https://m.quorvanta.com/';

/** The web page of an app link. Any other link stays as it is. */
export const toWebLink = (link: string) => link.replace(DEEPLINK_SCHEME, PRODUCT_WEB_URL);
