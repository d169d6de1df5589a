/*
 * Shows the image component with a packaged picture in two resize modes, blurred, and with an
 * empty address.
 */
import { ZNKImage } from '@/kits/znk';
import ilMaintenaceMode from '@/shared/res/images/ilMaintenaceMode.png';
import { Sample } from '../Sample';

/**
 * One box for every sample; its fixed size and background keep the area visible where the picture
 * does not fill it.
 */
const box = { width: 160, height: 96, borderRadius: 6, backgroundColor: '#ECF8FF' };

const samples = {
  'Packaged, contained': { source: ilMaintenaceMode, resizeMode: 'contain' },
  'Packaged, covering': { source: ilMaintenaceMode, resizeMode: 'cover' },
  Blurred: { source: ilMaintenaceMode, resizeMode: 'contain', blurRadius: 4 },
  'Without an address': { source: { uri: '' } },
} as const;

export default function ImageSamples() {
  return Object.entries(samples).map(([label, image]) => (
    <Sample key={label} label={label}>
      <ZNKImage {...image} style={box} />
    </Sample>
  ));
}
