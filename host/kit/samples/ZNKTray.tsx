/*
 * Shows a tray behind a button for each kind of content: radio buttons, checkboxes, a wheel, a
 * long list and a component. A function describes the trays, and each one is drawn by a small
 * component that holds its own value.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { R, ZNKButton, ZNKText, ZNKTray } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const Story = () => (
  <View style={{ padding: R.spacing.m }}>
    <ZNKText>{sampleTexts().paragraph}</ZNKText>
  </View>
);

/**
 * Thirty options from 0 to 29, enough to overflow the tray and to turn the wheel.
 */
const numbers = Array.from({ length: 30 }, (_, value) => ({ value, label: `${value}` }));

/**
 * A function rather than a constant, so the sample texts are read on render.
 */
function describeTrays(): Record<string, object> {
  const { title, line, word } = sampleTexts();
  const options = ['a', 'b', 'c'].map((value) => ({ value, label: title, description: line }));
  return {
    'radio buttons, with icons': {
      options,
      title,
      IconLeft: SearchIcon,
      IconRight: SearchIcon,
      withCloseButton: true,
    },
    'checkboxes, with a footer': {
      content: ZNKTray.CHECKBOX_TYPE,
      options,
      title,
      subtitle: line,
      withCloseButton: true,
      closeButtonText: 'Close',
      primaryButtonText: word,
      secondaryButtonText: 'Reset',
    },
    'a wheel': {
      content: ZNKTray.SINGLE_SPINNER_TYPE,
      options: numbers,
      isSwipeEnabled: false,
    },
    'more than fits': { options: numbers },
    'a component of its own, without a header': { component: Story },
    disabled: { options, disabled: true },
  };
}

/**
 * The value is kept per tray, so a choice in one does not reach the others. It is `unknown`
 * because its shape depends on the content. The button shows the sample word until something is
 * chosen; after that `String` makes it printable, turning an array such as `['a', 'b']` into
 * `a,b`.
 */
function TraySample({ tray }: { tray: object }) {
  const [value, setValue] = useState<unknown>();
  return (
    <ZNKTray value={value} onChange={setValue} {...tray}>
      <ZNKButton text={value === undefined ? sampleTexts().word : String(value)} />
    </ZNKTray>
  );
}

export default function TraySamples() {
  return Object.entries(describeTrays()).map(([label, tray]) => (
    <Sample key={label} label={label}>
      <TraySample tray={tray} />
    </Sample>
  ));
}
