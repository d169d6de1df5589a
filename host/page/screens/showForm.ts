import type { AppScreen } from './AppScreen';
import { fillScreen } from './fillScreen';

type Values = Record<string, Record<string, unknown>>;
type Errors = Record<string, Record<string, unknown> | null>;

/** What only the application knows of the values: addresses at this host never get their mail. */
const MISTYPED = /@(gmial|gmal)\.com$/;

function findErrors(values: Values): Errors {
  const errors: Errors = {};
  for (const [form, fields] of Object.entries(values)) {
    for (const [field, value] of Object.entries(fields)) {
      if (!MISTYPED.test(String(value))) continue;
      errors[form] = { ...errors[form], [field]: 'Did you mean gmail.com?' };
    }
  }
  return errors;
}

/** A page of the application with a described form, whose suggestions a second root shows above the button. */
export function showForm({ element, props, run, messages }: AppScreen): number {
  const { place, suggestions, status, next } = fillScreen(
    element,
    'Traveller details',
    `<main><div class="place"></div></main>
    <div class="suggestions"></div>
    <footer>
      <p class="status" role="status"></p>
      <button class="next">Continue</button>
    </footer>`,
    'place',
    'suggestions',
    'status',
    'next',
  );
  const form = run('ZNKViewDescription', props, place);
  const list = run('ZNKAutofillList', {}, suggestions);
  // The field keeps the focus while the list is used, as on a phone.
  suggestions.onmousedown = (event) => event.preventDefault();

  messages.listen(form, ({ interactionType, payload }) => {
    const [subject, functionName] = interactionType.split('.');
    if (subject === 'autofill') messages.call(list, functionName, payload);
  });
  messages.listen(list, ({ interactionType, payload }) => {
    if (interactionType === 'selected') messages.call(form, 'onAutoFillSelection', payload);
  });

  next.onclick = async () => {
    const errors = await messages.call<Errors>(form, 'validate', {}, findErrors);
    const wrong = Object.values(errors).flatMap((fields) => Object.keys(fields ?? {}));
    const values = await messages.call<Values>(form, 'getValue');
    status.textContent =
      wrong.length > 0
        ? `The app can’t go on yet: ${wrong.join(', ')}`
        : `The app goes on with ${JSON.stringify(values)}`;
  };
  return form;
}
