import type { HostCall, HostSettings } from '../standInHost';
import { type Choice, listChoices } from './choices';
import { linkToList, linkWith } from './links';

/** How many of the last calls the desk lists. */
const LISTED_CALLS = 60;

/** Who uses the phone. */
export type CustomerChoice = Partial<Pick<HostSettings, 'customer' | 'loggedIn'>>;

interface DeskActions {
  pressBack(): void;
  /** Takes what can change while a root is open. Everything else needs a new page. */
  changeCustomer(choice: CustomerChoice): void;
}

/**
 * What lies around the phone in a wide window: its back button, everything that can be chosen, and a list of what
 * the screens ask of the application. It lives in a shadow tree of its own: neither styles nor texts mix with the
 * screens.
 */
export function createDesk(address: URLSearchParams, { pressBack, changeCustomer }: DeskActions) {
  const root = address.get('root');
  const choices = listChoices(address);
  const hasBackButton = (address.get('os') || 'android') === 'android';
  if (hasBackButton) document.documentElement.style.setProperty('--keys-height', '40px');
  const place = document.createElement('div');
  const desk = place.attachShadow({ mode: 'closed' });
  desk.innerHTML = `
    <link rel="stylesheet" href="/host/page/desk.css">
    <div class="keys" ${hasBackButton ? '' : 'hidden'}>
      <button aria-label="Back button of the phone">
        <svg viewBox="0 0 24 24" width="20" height="20"><path d="M17 5v14L6 12z"/></svg>
      </button>
    </div>
    <section>
      <header>
        <h1></h1>
        <a href="${linkToList()}" ${root ? '' : 'hidden'}>All screens</a>
      </header>
      <form>
        <div class="opening" ${root ? '' : 'hidden'}>
          <label>Link<input name="deepLink" placeholder="quorvanta://…"></label>
          <label>Other properties<input name="props" placeholder='{"entryPoint":"x"}'></label>
        </div>
      </form>
      <h2 ${root ? '' : 'hidden'}>Asked of the app</h2>
      <ol></ol>
    </section>
    <p role="status"></p>`;
  document.documentElement.append(place);

  const find = <Kind extends HTMLElement>(selector: string) => desk.querySelector(selector) as Kind;
  find('h1').textContent = root || 'The phone and its customer';
  find('.keys button').onclick = pressBack;
  const form = find<HTMLFormElement>('form');
  for (const input of form.querySelectorAll('input')) input.value = address.get(input.name) ?? '';
  form.append(...Object.entries(choices).map(([name, choice]) => selectFor(name, choice, address)));
  form.onsubmit = (event) => event.preventDefault();
  form.onchange = ({ target }) => {
    const { name, value } = target as HTMLSelectElement;
    const link = linkWith(name, value);
    if (!root || (name !== 'customer' && name !== 'loggedIn')) {
      location.href = link;
      return;
    }
    history.replaceState(null, '', link);
    find<HTMLAnchorElement>('header a').href = linkToList();
    changeCustomer(name === 'customer' ? { customer: value } : { loggedIn: value !== 'false' });
  };

  let fading: ReturnType<typeof setTimeout> | undefined;

  return {
    /** Shows for a moment what the application would do now. */
    announce(text: string): void {
      const status = find('[role=status]');
      status.textContent = text;
      status.className = 'shown';
      clearTimeout(fading);
      fading = setTimeout(() => {
        status.className = '';
      }, 4000);
    },

    /** Lists a call. What the screens only read of the user would drown the others. */
    note({ module, method, args }: HostCall): void {
      if (module === 'QVNUserProvider' && method.startsWith('get')) return;
      const list = find('ol');
      const entry = document.createElement('li');
      entry.innerHTML = '<b></b> <span></span>';
      entry.children[0].textContent = `${module}.${method}`;
      entry.children[1].textContent = args
        .map((value) => JSON.stringify(value, nameElement))
        .join(', ');
      list.prepend(entry);
      if (list.children.length > LISTED_CALLS) list.lastChild?.remove();
    },
  };
}

/** A view of the screens is an element here, and would bring all that hangs on it. */
const nameElement = (_name: string, value: unknown) =>
  value instanceof Element ? value.localName : value;

function selectFor(name: string, { label, options }: Choice, address: URLSearchParams) {
  const [[usual]] = options;
  const chosen = address.get(name) || usual;
  const select = document.createElement('select');
  select.name = name;
  for (const [value, text] of options) {
    // The address stays short: it says nothing of what is usual.
    select.add(new Option(text, value === usual ? '' : value, false, value === chosen));
  }
  if (!options.some(([value]) => value === chosen)) {
    select.add(new Option(chosen, chosen, false, true));
  }
  const field = document.createElement('label');
  field.append(label, select);
  return field;
}
