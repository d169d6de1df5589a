/*
 * Draws sliders for a single value and for a range, each with its current value written below, and
 * a disabled range without state. The live ones keep the value themselves and feed it back to the
 * slider on every change.
 */
import { useState } from 'react';
import { KZSlider, KZText } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

interface LiveSliderProps {
  /**
   * A number gives one value and an array gives a range; it is read only as the initial state, so
   * a later change has no effect.
   */
  start: number | readonly number[];
  step?: number;
  maxValue?: number;
}

function LiveSlider({ start, maxValue = 100, ...rest }: LiveSliderProps) {
  const { word } = sampleTexts();
  const [value, setValue] = useState(start);
  // Wrapping and flattening treats both shapes alike: 30 gives "30", and [20, 60] gives "20 to
  // 60".
  const text = [value].flat().join(' to ');
  return (
    <>
      <KZSlider
        {...rest}
        minValue={0}
        maxValue={maxValue}
        value={value}
        onChange={setValue}
        accessibilityLabel={word}
      />
      <KZText style={{ marginTop: 12 }}>{text}</KZText>
    </>
  );
}

export default function SliderSamples() {
  return (
    <>
      <Sample label="one value">
        <LiveSlider start={30} />
      </Sample>
      <Sample label="one value in steps of 3, from 0 to 10">
        <LiveSlider start={3} step={3} maxValue={10} />
      </Sample>
      <Sample label="a range in steps of 10">
        <LiveSlider start={[20, 60]} step={10} />
      </Sample>
      <Sample label="disabled">
        <KZSlider disabled minValue={0} maxValue={100} step={10} value={[20, 60]} />
      </Sample>
    </>
  );
}
