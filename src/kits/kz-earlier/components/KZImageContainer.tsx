import {
  KZImageContainer as Newer,
  type KZImageContainerProps as NewerProps,
} from '@/kits/kz/components/KZImageContainer';
import { inEarlierEdition } from '../theme/inEarlierEdition';

const ImageContainer = inEarlierEdition(Newer);

interface KZImageContainerProps extends Omit<NewerProps, 'useOverlay' | 'testID'> {
  /** Darkens the picture. */
  overlay?: boolean;
}

export const KZImageContainer = ({ overlay, ...rest }: KZImageContainerProps) => (
  <ImageContainer {...rest} useOverlay={overlay} testID="KZImageContainer" />
);
