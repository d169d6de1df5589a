/*
 * Shows an input field you can type in, followed by a table of fixed states drawn in both
 * variants, and a small one. Only the first field keeps its text in state.
 */
import { type ComponentProps, useContext, useState } from 'react';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { ZNKInputField } from '@/kits/znk';
import { PaperContext, Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Holds the text itself, so typing has an effect. `&&` gives `false` up to 20 characters and the
 * error text from the 21st, matching the `max` of the restriction.
 */
function TypedField() {
  const [value, setValue] = useState('');
  const { word, line } = sampleTexts();
  return (
    <ZNKInputField
      label={word}
      helper={line}
      value={value}
      onChangeText={setValue}
      error={value.length > 20 && line}
      clearButtonMode="while-editing"
      characterRestriction={{ min: 2, max: 20 }}
    />
  );
}

export default function InputFieldSamples() {
  const { word, title, line, paragraph } = sampleTexts();
  // The icon takes its colour from the nearest `PaperContext` above this component. `useContext`
  // is a hook, so it has to run on every render, outside any condition or loop.
  const icon = <CalendarIcon accentColor={useContext(PaperContext).ink} />;
  // Pairs of label and props. The explicit type makes the compiler check each entry against the
  // field's real props, though the entries set different ones.
  const states: [string, ComponentProps<typeof ZNKInputField>][] = [
    ['empty', { label: title, required: true }],
    ['a placeholder and no label', { placeholder: title }],
    ['a label that stays raised', { label: word, animatedLabel: false, placeholder: title }],
    [
      'filled, with an icon and a helper',
      { label: word, value: title, iconLeft: icon, helper: line },
    ],
    ['with an accessory', { label: word, value: line, renderAccessory: () => icon }],
    ['a default until it is focused', { label: word, defaultValue: title }],
    ['an error', { label: word, value: title, error: line }],
    ['an error without a text', { label: word, value: title, error: true }],
    [
      'too long',
      { label: word, value: title, characterRestriction: 10, clearButtonMode: 'always' },
    ],
    ['several lines', { label: word, value: paragraph, multiline: true }],
    ['disabled', { label: word, value: title, disabled: true, helper: line }],
    ['read-only', { label: word, value: title, editable: false }],
  ];
  // Each of the 12 states is drawn once per variant, 24 samples in all. The key joins variant and
  // label because the labels repeat between the variants.
  return (
    <>
      <Sample label="try it: a limit of 20 characters">
        <TypedField />
      </Sample>
      {[ZNKInputField.VARIANT_MINIMAL, ZNKInputField.VARIANT_STANDARD].map((variant) =>
        states.map(([label, props]) => (
          <Sample key={variant + label} label={`${variant}: ${label}`}>
            <ZNKInputField variant={variant} {...props} />
          </Sample>
        )),
      )}
      <Sample label="small">
        <ZNKInputField size="small" label={word} value={title} helper={line} />
      </Sample>
    </>
  );
}
