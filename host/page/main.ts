import { LOGIN_EVENT } from '../areas/app';
import { gather } from '../areas/index';
import type { HostCall } from '../standInHost';
import { findMistakes } from './choices';
import { type CustomerChoice, createDesk } from './desk';
import { createList } from './list';
import { createNote } from './note';
import { createPhone } from './phone';
import { standInForPreviewService } from './previewService';
import { readAddress } from './readAddress';
import { readDescriptions } from './readDescriptions';
import { redirectRequests } from './redirectRequests';
import { standInForVideoSite } from './videoSite';
import { standInForWebSite } from './webSite';

const address = new URLSearchParams(location.search);
const [mistake] = findMistakes(address).values();
const request = readAddress(mistake ? new URLSearchParams() : address);
standInForPreviewService();
standInForVideoSite();
standInForWebSite();
measureWindowAsPhone();

const phone = createPhone(request.settings, request);
redirectRequests(request.backend, phone.host.settings);
const desk = createDesk(address, { pressBack, changeCustomer });
document.documentElement.lang = request.settings.language;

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
const announcements = gather('announcements');

phone.host.onCall = (call: HostCall) => {
  const name = `${call.module}.${call.method}`;
  const reaction = reactions[name];
  if (reaction) setTimeout(reaction);
  const announcement = announcements[name];
  if (announcement) desk.announce(announcement(...call.args));
  desk.note(call);
};

if (mistake) createNote().show(mistake);
else if (request.root) show(request.root, request.props);
else document.querySelector('.note')?.replaceWith(createList());

async function show(root: string, props: Record<string, unknown>): Promise<void> {
  const note = createNote();
  note.show('Building the packages …');
  // A root that fails leaves its view empty, and the reason is seen through it.
  window.addEventListener('error', ({ message }) => note.show(message));
  phone.onViewsChanged = () => {
    if (phone.views.length > 0) return;
    note.show('This view was closed. The app shows what lies below it.', {
      text: 'Open again',
      run: () => phone.open(root, props),
    });
  };
  try {
    await readDescriptions(props, request.settings.os);
    await phone.open(root, props);
  } catch (error) {
    note.show(error instanceof Error ? error.message : String(error));
  }
}

/** A dialog of the phone itself takes the press before the screens hear of it. */
function pressBack(): void {
  const dialog = document.querySelector('date-time-dialog');
  if (dialog) dialog.remove();
  else phone.emit('hardwareBackPress');
}

/** The application has let somebody log in or out, or changed the account, while its screens stay open. */
function changeCustomer(choice: CustomerChoice): void {
  const { settings } = phone.host;
  const wasLoggedIn = settings.loggedIn;
  Object.assign(settings, choice);
  if (wasLoggedIn || settings.loggedIn) phone.emit(LOGIN_EVENT);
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
