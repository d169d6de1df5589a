/*
 * Ties a text field to a root that lists cities: focus shows the list, typing narrows it by
 * keyword, and leaving the field closes it. A chosen city comes back through the listener and ends
 * in the field.
 */
import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

interface Suggestion {
  picker?: { primaryText: string; secondaryText?: string };
}

const cities: Suggestion[] = [
  { picker: { primaryText: 'Bandung', secondaryText: 'West Java' } },
  { picker: { primaryText: 'Bangkok', secondaryText: 'Thailand' } },
  { picker: { primaryText: 'Da Nang', secondaryText: 'Vietnam' } },
  { picker: { primaryText: 'Jakarta', secondaryText: 'Indonesia' } },
  { picker: { primaryText: 'Kuala Lumpur', secondaryText: 'Malaysia' } },
  { picker: { primaryText: 'Surabaya', secondaryText: 'East Java' } },
];

/** A field of the application for which the list has the suggestions. */
export function showSuggestions({ element, props, run, messages }: AppScreen): number {
  const { place, field } = fillScreen(
    element,
    'Where to?',
    '<main><input class="field" aria-label="City" placeholder="City"><div class="place"></div></main>',
    'place',
    'field',
  );
  const input = field as HTMLInputElement;
  const tag = run('ZNKAutofillList', props, place);
  // The field keeps the focus while the list is used, as on a phone.
  place.onmousedown = (event) => event.preventDefault();

  // What the field already holds goes along, so a second visit starts from the earlier text.
  input.onfocus = () =>
    messages.call(tag, 'show', {
      autoFillList: JSON.stringify(cities),
      initialKeyword: input.value,
    });
  input.oninput = () => messages.call(tag, 'setKeyword', { value: input.value });
  input.onblur = () => messages.call(tag, 'close');
  messages.listen(tag, ({ interactionType, payload }) => {
    if (interactionType !== 'selected') return;
    // Setting the value from a script fires no `input` event, so this sends no keyword. A choice
    // without a picker empties the field.
    input.value = (payload as Suggestion).picker?.primaryText ?? '';
    // Leaving the field runs `onblur`, which is what closes the list after a choice.
    input.blur();
  });
  return tag;
}
