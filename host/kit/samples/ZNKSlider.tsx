/*
 * Shows sliders with one, two and three thumbs, then single ones with an error, disabled, coloured
 * and with touch areas drawn. A number as value gives one thumb and an array gives one per entry.
 */
import { useState } from 'react';
import { ZNKSlider, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function SliderSamples() {
  const { word } = sampleTexts();
  const [value, setValue] = useState(30);
  // Typed as a readonly array to match what `setRange` receives from the slider.
  const [range, setRange] = useState<readonly number[]>([20, 60]);
  const states = {
    error: { error: true },
    disabled: { disabled: true },
    'a colour of its own': { thumbTintColor: '#1BA0E2', minimumTrackTintColor: '#1BA0E2' },
    'its touch areas': { debugTouchArea: true, thumbTintColor: '#1BA0E2' },
  };
  // Pressing the number moves the thumb from outside: 30 goes to 90, then 10, then 90. The samples
  // with fixed values keep no state.
  return (
    <>
      <Sample label="one value, which another button changes too">
        <ZNKSlider value={value} onChange={setValue} accessibilityLabel={word} animateTransitions />
        <ZNKText onPress={() => setValue(value > 50 ? 10 : 90)}>{`${value}`}</ZNKText>
      </Sample>
      <Sample label="a range in steps of 5">
        <ZNKSlider value={range} onChange={setRange} step={5} accessibilityLabel={word} />
        <ZNKText>{range.join(' to ')}</ZNKText>
      </Sample>
      <Sample label="three thumbs">
        <ZNKSlider value={[10, 50, 50]} accessibilityLabel={word} />
      </Sample>
      {Object.entries(states).map(([name, state]) => (
        <Sample key={name} label={name}>
          <ZNKSlider value={40} accessibilityLabel={word} {...state} />
        </Sample>
      ))}
    </>
  );
}
