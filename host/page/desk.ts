import type { HostCall } from '../standInHost';
import type { Phone } from './phone';
import type { PageRequest } from './readAddress';

/** How many of the last calls the desk lists. */
const LISTED_CALLS = 60;

const languages = {
  en: 'English',
  id: 'Indonesian',
  ms: 'Malay',
  th: 'Thai',
  vi: 'Vietnamese',
  ja: 'Japanese',
  ko: 'Korean',
  zh: 'Chinese',
};

/**
 * What lies around the phone in a wide window: its back button, its settings, and a list of what the screens
 * ask of the application. It lives in a shadow tree of its own: neither styles nor texts mix with the screens.
 */
export function createDesk(phone: Phone, { root, settings }: PageRequest) {
  const hasBackButton = settings.os === 'android';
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
        <a href="/">All screens</a>
      </header>
      <form>
        ${choice('Language', 'language', languages, settings.language)}
        ${choice('System', 'os', { android: 'Android', ios: 'iOS', web: 'Web' }, settings.os)}
        ${choice('User', 'loggedIn', { true: 'Logged in', false: 'Logged out' }, `${settings.loggedIn}`)}
      </form>
      <h2>Asked of the app</h2>
      <ol></ol>
    </section>
    <p role="status"></p>`;
  document.documentElement.append(place);

  const find = <Kind extends HTMLElement>(selector: string) => desk.querySelector(selector) as Kind;
  find('h1').textContent = root ?? 'No screen is open';
  find('.keys button').onclick = pressBack;
  find<HTMLFormElement>('form').onchange = (event) => {
    const { name, value } = event.target as HTMLSelectElement;
    const address = new URLSearchParams(location.search);
    address.set(name, value);
    location.search = address.toString();
  };

  /** A dialog of the phone takes the press before the screens hear of it. */
  function pressBack(): void {
    if (document.querySelector('[aria-modal=true][role=dialog]')) {
      document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    } else {
      phone.emit('hardwareBackPress');
    }
  }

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
      entry.children[1].textContent = args.map((value) => JSON.stringify(value)).join(', ');
      list.prepend(entry);
      if (list.children.length > LISTED_CALLS) list.lastChild?.remove();
    },
  };
}

function choice(
  label: string,
  name: string,
  options: Record<string, string>,
  chosen: string,
): string {
  const entries = Object.entries(options).map(
    ([value, text]) =>
      `<option value="${value}" ${value === chosen ? 'selected' : ''}>${text}</option>`,
  );
  return `<label>${label}<select name="${name}">${entries.join('')}</select></label>`;
}
