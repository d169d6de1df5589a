import type { StyleProp, ViewStyle } from 'react-native';
import type { MerchandisingSection } from './MerchandisingSection';

export interface NativeMerchandisingViewProps {
  storefront?: string;
  pageName?: string;
  /** What to show in place of the named page: its sections, or a record that holds them. */
  data?: readonly object[] | { sections?: MerchandisingSection[] };
  /** Of the request that a list of sections came from. */
  requestId?: string;
  /** How many placeholders stand for the page in a browser, while it loads there. */
  skeletonCount?: number;
  /** Of their column, where it's known how high the page will be. */
  skeletonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  [property: string]: unknown;
}

/** The content as the record of a page; nothing when it holds no sections. */
export function getStaticData(
  data: NonNullable<NativeMerchandisingViewProps['data']>,
  requestId: string,
) {
  if ('sections' in data) return data;
  return Array.isArray(data) ? { sections: data as MerchandisingSection[], requestId } : undefined;
}
