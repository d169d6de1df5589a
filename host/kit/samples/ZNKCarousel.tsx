/*
 * Shows a carousel of four coloured pages under several settings. Each key is the label of a
 * sample, and its value is spread into the carousel as props.
 */
import { View } from 'react-native';
import { ZNKCarousel, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Given to the carousel and to each page, so the two heights stay equal.
 */
const HEIGHT = 120;
const colors = ['#ECF8FF', '#E8FEF5', '#FFFAD9', '#FCE3E4'];

export default function CarouselSamples() {
  const { title } = sampleTexts();
  // initialIndex counts from 0, so 2 opens the page whose text begins with 3.
  const settings = {
    'begins with the third page': { initialIndex: 2 },
    'by itself, in a loop': { autoplay: true, loop: true },
    'without dots': { showsPagination: false },
  };
  return Object.entries(settings).map(([name, setting]) => (
    <Sample key={name} label={name}>
      <ZNKCarousel
        {...setting}
        data={colors}
        height={HEIGHT}
        renderItem={(backgroundColor, index) => (
          <View style={{ height: HEIGHT, padding: 16, backgroundColor }}>
            <ZNKText style={{ color: '#03121A' }}>{`${index + 1} · ${title}`}</ZNKText>
          </View>
        )}
      />
    </Sample>
  ));
}
