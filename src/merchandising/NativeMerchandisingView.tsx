import { StyleSheet } from 'react-native';
import { nativeView } from '@/platform/nativeView';
import { isiOS } from '@/platform/operatingSystem';
import { getStaticData, type NativeMerchandisingViewProps } from './getStaticData';

interface MerchandisingProps {
  category: {
    storefront: string;
    pageName: string;
    /** JSON of what to show in place of the page. */
    staticData?: string;
  };
  hexBackgroundColor?: unknown;
  style?: NativeMerchandisingViewProps['style'];
}

/** A merchandising page that the host draws, or sections that the screen already holds. */
export function NativeMerchandisingView({
  storefront = '',
  pageName = '',
  data,
  requestId = '',
  skeletonCount: _count,
  skeletonStyle: _style,
  style,
  ...rest
}: NativeMerchandisingViewProps) {
  const staticData = data && getStaticData(data, requestId);
  if (data && !staticData) return null;
  const Merchandising = nativeView<MerchandisingProps>('Merchandising');
  return (
    <Merchandising
      {...rest}
      {...(isiOS() && style && { hexBackgroundColor: StyleSheet.flatten(style).backgroundColor })}
      style={style}
      category={{
        storefront,
        pageName,
        ...(staticData && { staticData: JSON.stringify(staticData) }),
      }}
    />
  );
}
