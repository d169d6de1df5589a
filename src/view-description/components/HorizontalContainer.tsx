import { StyleSheet, View } from 'react-native';
import { ZNKTouchableWrapper } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { openDeepLink } from './openDeepLink';

interface HorizontalContainerProps extends NodeProps {
  /** Makes the whole row open it. */
  deepLink?: string;
  onPress?: (link: string) => void;
}

export function HorizontalContainer({
  id,
  deepLink,
  onPress,
  style,
  children,
}: HorizontalContainerProps) {
  return (
    <View style={style.container}>
      {deepLink ? (
        <ZNKTouchableWrapper
          onPress={() => openDeepLink('HorizontalContainer', { id, deepLink, onPress })}
        >
          <View style={styles.link}>{children}</View>
        </ZNKTouchableWrapper>
      ) : (
        children
      )}
    </View>
  );
}

/** In a browser, long texts would else reach beyond the row. */
const styles = StyleSheet.create({ link: { flexShrink: 1 } });

const defaultStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
});

export default withStyleProvider({ defaultStyles })(HorizontalContainer);
