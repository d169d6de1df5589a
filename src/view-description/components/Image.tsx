import { useState } from 'react';
import { View } from 'react-native';
import { R, ZNKText } from '@/kits/znk';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { MeasuredImage, type MeasuredImageProps } from './MeasuredImage';
import { frameStyle } from './useFittedSize';

/** A picture that makes room for its alternative text for good when it can't be shown. */
export function ResizedImage(props: MeasuredImageProps) {
  const [hasFailed, setHasFailed] = useState(false);
  if (!hasFailed) return <MeasuredImage {...props} onError={() => setHasFailed(true)} />;
  return (
    <View style={props.style.container}>
      <ZNKText style={R.typography.uiTiny}>{props.alt}</ZNKText>
    </View>
  );
}

export default withStyleProvider({
  styleTypes: { container: withStyleProvider.VIEW },
  defaultStyles: { container: frameStyle },
})(ResizedImage);
