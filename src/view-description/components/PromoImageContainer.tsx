import { useWindowDimensions } from 'react-native';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { ResizedImageBackground } from '@/shared/images/ResizedImageBackground';

interface PromoImageContainerProps extends NodeProps {
  /** The address of the picture. */
  backgroundImage: string;
  /** What the container belongs to. */
  compoundLabel?: string;
}

/** Lays the picture of a promotion behind its content. Only a countdown keeps a shape of its own. */
function PromoImageContainer({
  backgroundImage,
  compoundLabel,
  style,
  children,
}: PromoImageContainerProps) {
  const { width } = useWindowDimensions();
  return (
    <ResizedImageBackground
      testID="promo-image-container"
      source={{ uri: backgroundImage }}
      resizeMode="cover"
      style={compoundLabel === 'Countdown' ? style.container : { width }}
    >
      {children}
    </ResizedImageBackground>
  );
}

export default withStyleProvider()(PromoImageContainer);
