/** A place in a page that a merchandising page fills while its remote setting is on. */
export interface MerchandisingSlotConfig {
  isEnabled: boolean;
  storefront?: string;
  pageName?: string;
}

/** Remote settings name a merchandising page by a list of storefront and name. Without a name there is no slot. */
export function readMerchandisingSlot(isOn: boolean, page: unknown): MerchandisingSlotConfig {
  const [storefront, pageName]: (string | undefined)[] = Array.isArray(page) ? page : [];
  return { isEnabled: isOn && Boolean(pageName), storefront, pageName };
}
