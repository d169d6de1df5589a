/*
 * Shows a text input header in three forms that share one text, so typing in one fills them all.
 */
import { useState } from 'react';
import { ZNKTextInputHeader } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function TextInputHeaderSamples() {
  const [text, setText] = useState('');
  // The field is controlled: `value` and `onChangeText` belong together. The close and back
  // handlers here empty the text rather than leave a screen.
  const field = { placeholder: sampleTexts().title, value: text, onChangeText: setText };
  return (
    <>
      <Sample label="alone">
        <ZNKTextInputHeader {...field} onClose={() => setText('')} />
      </Sample>
      <Sample label="with a back arrow and a text of its own">
        <ZNKTextInputHeader
          {...field}
          closeText={sampleTexts().word}
          size="small"
          onBackButtonPress={() => setText('')}
        />
      </Sample>
      <Sample label="in another colour">
        <ZNKTextInputHeader {...field} backgroundColor="#087E8B" />
      </Sample>
    </>
  );
}
