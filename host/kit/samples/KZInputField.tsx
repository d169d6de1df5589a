/*
 * Draws the input field in its variants and with what can be put into it: icons, buttons,
 * captions, an error. Most samples spread one fixed label and value; the first keeps what is
 * typed, and AREA takes the paragraph instead.
 */
import { useState } from 'react';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { KZInputField } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function InputFieldSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  // Used by the first sample alone; the others have no onChangeText, so nothing here takes up what
  // is typed in them.
  const [value, setValue] = useState('');
  const field = { label: word, value: title };
  const press = () => {};
  // Goes with buttonInsetType BUTTON_ICON, while the samples that pass a label and onPress leave
  // that type out.
  const iconButton = { Icon: CalendarIcon, accessibilityLabel: word, onPress: press };
  return (
    <>
      <Sample label="try it">
        <KZInputField
          label={word}
          placeholder={title}
          caption={line}
          value={value}
          onChangeText={setValue}
        />
      </Sample>
      <Sample label="an error, an icon before the text">
        <KZInputField {...field} LeadingIcon={CalendarIcon} caption={word} error={line} />
      </Sample>
      <Sample label="an icon button, read-only">
        <KZInputField
          {...field}
          editable={false}
          buttonInsetType="BUTTON_ICON"
          buttonInsetProps={iconButton}
        />
      </Sample>
      <Sample label="a button">
        <KZInputField {...field} buttonInsetProps={{ label: word, onPress: press }} />
      </Sample>
      <Sample label="DROPDOWN">
        <KZInputField {...field} variant="DROPDOWN" captionAlignment="right" caption={line} />
      </Sample>
      <Sample label="AREA">
        <KZInputField label={word} value={paragraph} variant="AREA" LeadingIcon={CalendarIcon} />
      </Sample>
      <Sample label="disabled">
        <KZInputField {...field} disabled buttonInsetProps={{ label: word, onPress: press }} />
      </Sample>
    </>
  );
}
