/*
 * Shows a file upload field before, during and after an upload, when failed and when disabled.
 * Nothing is uploaded: the percentages are fixed props.
 */
import { ZNKFileUpload } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function FileUploadSamples() {
  const { word, title, line } = sampleTexts();
  const upload = { label: word, fileName: 'passport.jpg', helper: line };
  const states = {
    ready: {},
    uploading: { currentPercentage: 40 },
    done: { currentPercentage: 100 },
    failed: { error: title },
    'failed while uploading': { currentPercentage: 40, error: title },
    'disabled, small and on a line': {
      disabled: true,
      size: 'small',
      inputFieldVariant: 'MINIMAL',
    },
  } as const;
  // `state` is spread last, so its values win over those in `upload`, should both set one.
  return Object.entries(states).map(([label, state]) => (
    <Sample key={label} label={label}>
      <ZNKFileUpload {...upload} {...state} />
    </Sample>
  ));
}
