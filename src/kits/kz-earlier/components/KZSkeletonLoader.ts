import { KZSkeletonLoader as Newer } from '@/kits/kz/components/KZSkeletonLoader';
import { inEarlierEdition } from '../theme/inEarlierEdition';

export const KZSkeletonLoader = inEarlierEdition(Newer);
