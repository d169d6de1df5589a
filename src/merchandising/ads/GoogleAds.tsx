import { StyleSheet, View } from 'react-native';
import { withWidget } from '../desktop/withWidget';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { AdSlot } from './AdSlot';
import { GooglePublisherTagLoader, handleCreateContainerId } from './adScripts';

/** An advertisement on a web page. It is seen and pressed as a whole, so its section stands for the item. */
function Advertisement(props: WidgetProps) {
  const { onContentSeen, ...seen } = props;
  const { onContentClick, ...pressed } = props;
  const { style: _style, attributes: _attributes, ...reported } = seen;
  const adUnitId = props.attributes?.adUnitId ?? '';
  return (
    <View nativeID={handleCreateContainerId(adUnitId)} style={styles.container}>
      <GooglePublisherTagLoader />
      <AdSlot
        adUnitId={adUnitId}
        ratio={props.style?.properties?.ratio}
        onSeen={() => onContentSeen?.(reported)}
        onPress={() => onContentClick?.(pressed as MerchandisingSectionItem)}
      />
    </View>
  );
}

export const GoogleAds = withWidget(Object.assign(Advertisement, { displayName: 'GoogleAds' }));

const styles = StyleSheet.create({ container: { overflow: 'hidden' } });
