import { StyleSheet, View } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { TitleMobile } from '../widgets/TitleMobile';
import { AdSlot } from './AdSlot';
import { GooglePublisherTagLoader, handleCreateContainerId } from './adScripts';

/** An advertisement in a browser on a phone. It is seen and pressed as a whole, so its section stands for the item. */
export function GoogleAdsMobile(props: WidgetProps) {
  const { onContentClick, ...pressed } = props;
  const adUnitId = props.attributes?.adUnitId ?? '';
  return (
    <View nativeID={handleCreateContainerId(adUnitId)} style={styles.container}>
      <GooglePublisherTagLoader />
      {props.title || props.subtitle ? <TitleMobile {...props} /> : null}
      <AdSlot
        adUnitId={adUnitId}
        ratio={props.style?.properties?.ratio}
        onSeen={() => props.onContentSeen?.(props as MerchandisingSectionItem)}
        onPress={() => onContentClick?.(pressed as MerchandisingSectionItem)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%', marginBottom: appResources.spacing.xl, overflow: 'hidden' },
});
