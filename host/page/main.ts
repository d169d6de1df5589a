import type { HostCall } from '../standInHost';
import { catalogue, type Opening, packageOfRoot } from './catalogue';
import { createDesk } from './desk';
import { createPhone } from './phone';
import { type PageRequest, readAddress } from './readAddress';
import { redirectRequests } from './redirectRequests';

const request = readAddress(new URLSearchParams(location.search));
redirectRequests(request.backend);
measureWindowAsPhone();

const phone = createPhone(request.settings, request);
const desk = createDesk(phone, request);
const closedState = document.createElement('main');
closedState.className = 'closed';

Object.assign(window, {
  host: {
    calls: phone.host.calls,
    events: phone.host.events,
    settings: phone.host.settings,
    voice: phone.host.voice,
    emit: phone.emit,
    open: phone.open,
    close: phone.close,
  },
});

/** What the application does with a view, once the call that asks for it is over. */
const reactions: Record<string, () => void> = {
  'QVNScreenNavigation.finish': phone.closeFrontView,
  'QVNScreenNavigation.recreate': phone.recreateFrontView,
};

/** What the application would show then, told in a few words. */
const announcements: Record<string, (...args: unknown[]) => string> = {
  'QVNDeeplink.openURL': (url) => `The app opens ${url}`,
  'QVNDeeplink.openURLTemp': (url) => `The app opens ${url}`,
  'LinkingManager.openURL': (url) => `The phone opens ${url}`,
  'QVNSendbirdCall.redirectToDownloadScreen': () => 'The app loads what it needs for calls',
  'QVNAppSettingNavigator.openSettingPage': () => 'The phone opens its settings',
  'QVNScreenNavigation.navigateToPayment': (booking) => `The app asks to pay booking ${booking}`,
  'QVNScreenNavigation.navigateToTxList': () => 'The app opens the transactions',
  'QVNScreenNavigation.navigateToHelp': () => 'The app opens its help',
  'QVNScreenNavigation.navigateToLogin': () => 'The app opens its login',
  'QVNScreenNavigation.navigateToRegister': () => 'The app opens its registration',
  'QVNScreenNavigation.navigateToPromo': () => 'The app opens its promotions',
  'QVNScreenNavigation.navigateToAddCollection': () => 'The app opens a new collection',
  'QVNScreenNavigation.navigateToStdBookingFormExperience': () => 'The app opens its booking form',
  'QVNScreenNavigation.navigateToKyc': () => 'The app opens its identity check',
  'QVNScreenNavigation.openInAppBrowser': (url) => `The app’s browser opens ${url}`,
};

phone.host.onCall = (call: HostCall) => {
  const name = `${call.module}.${call.method}`;
  const reaction = reactions[name];
  if (reaction) setTimeout(reaction);
  const announcement = announcements[name];
  if (announcement) desk.announce(announcement(...call.args));
  desk.note(call);
};

phone.onViewsChanged = () => {
  if (phone.views.length > 0) closedState.remove();
  else document.body.append(closedState);
};

if (request.root) show(request.root, request);
else listRoots();

async function show(root: string, { props }: PageRequest): Promise<void> {
  const openAgain = document.createElement('button');
  openAgain.textContent = 'Open again';
  openAgain.onclick = () => phone.open(root, props);
  const text = document.createElement('p');
  text.textContent = 'This view was closed. The app shows what lies below it.';
  closedState.append(text, openAgain);
  try {
    await readSamples(props);
    await phone.open(root, props);
  } catch (error) {
    showError(error);
  }
}

/**
 * Samples are opened by their names: props={"data":"text-blocks"}. Android hands them to a root as texts, an
 * iPhone as records.
 */
async function readSamples(props: PageRequest['props']): Promise<void> {
  for (const name of ['data', 'prefill', 'autofill']) {
    const given = props[name];
    if (typeof given !== 'string' || !/^[\w-]+$/.test(given)) continue;
    const sample = await fetch(`/host/descriptions/${given}.json`);
    props[name] = await (request.settings.os === 'android' ? sample.text() : sample.json());
  }
}

async function listRoots(): Promise<void> {
  const list = document.createElement('main');
  list.className = 'list';
  list.innerHTML = '<h1>Quorvanta screens</h1><p>Choose what the app opens.</p>';
  try {
    const roots = new Set(await phone.loadRoots());
    for (const [title, openings] of Object.entries(catalogue)) {
      const links = openings
        .filter(({ root }) => roots.has(root) || root in packageOfRoot)
        .map(linkTo);
      if (links.length === 0) continue;
      const heading = document.createElement('h2');
      heading.textContent = title;
      const group = document.createElement('nav');
      group.append(...links);
      list.append(heading, group);
    }
    document.body.append(list);
  } catch (error) {
    showError(error);
  }
}

/** A link to this page that opens a root, with everything else as it was chosen. */
function linkTo({ title, root, deepLink, props, customer, call }: Opening): HTMLAnchorElement {
  const address = new URLSearchParams(location.search);
  address.set('root', root);
  if (deepLink) address.set('deepLink', deepLink);
  if (props) address.set('props', JSON.stringify(props));
  if (customer) address.set('customer', customer);
  if (call) address.set('call', call);
  const link = document.createElement('a');
  link.href = `/?${address}`;
  link.textContent = title;
  return link;
}

function showError(error: unknown): void {
  const message = document.createElement('pre');
  message.textContent = error instanceof Error ? error.message : String(error);
  document.body.append(message);
}

/** In a wide window the phone is only a part of it, and the screens must not see more than the phone. */
function measureWindowAsPhone(): void {
  const { visualViewport, document } = window;
  if (!visualViewport) return;
  Object.defineProperties(visualViewport, {
    width: { get: () => document.body.clientWidth },
    height: { get: () => document.body.clientHeight },
  });
}
