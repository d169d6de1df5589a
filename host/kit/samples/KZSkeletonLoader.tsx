/*
 * Shows the loader in three sizings: full lines with a shorter last one, a circle, and no size at
 * all inside a parent of 200 by 80. The circle comes from a radius of 32, half of the 64 side.
 */
import { View } from 'react-native';
import { KZSkeletonLoader } from '@/kits/kz';
import { Sample } from '../Sample';

export default function SkeletonLoaderSamples() {
  return (
    <>
      <Sample label="a text of three lines">
        <View style={{ gap: 8 }}>
          <KZSkeletonLoader height={16} />
          <KZSkeletonLoader height={16} />
          <KZSkeletonLoader height={16} width="60%" />
        </View>
      </Sample>
      <Sample label="a round picture">
        <KZSkeletonLoader width={64} height={64} style={{ borderRadius: 32 }} />
      </Sample>
      <Sample label="as large as its parent">
        <View style={{ width: 200, height: 80 }}>
          <KZSkeletonLoader />
        </View>
      </Sample>
    </>
  );
}
