/*
 * Measures how much slower one small act gets when its page holds far more: typing a letter,
 * ticking a country, ticking a benefit, noting an editor event. An entry of acts builds a page of
 * a given size and gives an act that can be repeated on it. compareActs opens a small and a large
 * page for each entry, times the act on both and makes a row of the ratio. Requests and sockets
 * are answered by fakes, which must replace the globals before a page opens.
 */
import type { ComponentType } from 'react';
import { flushSync } from 'react-dom';
import { CxRoot } from '@/cx/root/CxRoot';
import { BenefitPicker } from '@/insurance/add-ons/benefits/BenefitPicker';
import { DestinationCountryModal } from '@/insurance/travel/countries/DestinationCountryModal';
import { UserRoot } from '@/user/explore/root/UserRoot';
import { type Row, ratio } from '../measure';
import { type Find, openToUse, pause, settle } from '../openToUse';
import { answering } from '../sampleBackend';

const ROUNDS = 61;
/** Until a window stands still, and a long list has drawn all that it wants to. */
const REST = 1500;

/**
 * The act that begin gives runs again and again on the same page, so each call has to change
 * something there and leave the page fit for the next call.
 */
interface Act {
  what: string;
  compared: string;
  atMost: number;
  few: number;
  many: number;
  /** A page with so much in it. */
  createPage: (count: number) => ComponentType;
  /** Gives what is done there again and again. */
  begin: (find: Find, count: number) => Promise<() => void>;
}

const count = (length: number) => Array.from({ length }, (_, index) => index + 1);
const doNothing = () => {};

/** The last part of an article's path says how many nodes it has. */
const ArticleRequest = answering<{ slug: string }>('/getAppsArticleDetail', ({ slug }) => ({
  pageType: 'ARTICLE',
  components: count(Number(slug.split('+').at(-1))).map((id) => ({
    id: `${id}`,
    componentName: 'Paragraph',
    htmlText: `Step ${id}: open <b>My Booking</b> and choose the flight.`,
  })),
}));

/** As a browser does when somebody types. */
function type(field: HTMLInputElement, text: string) {
  // React puts its own value setter on the input element to remember the last value, and ignores
  // an input event that brings no new one. The prototype's setter goes past it, so the event below
  // counts as a change.
  const { set } = Object.getOwnPropertyDescriptor(HTMLInputElement.prototype, 'value') ?? {};
  set?.call(field, text);
  field.dispatchEvent(new InputEvent('input', { bubbles: true }));
}

const acts: Act[] = [
  {
    what: 'a letter in the vote tray of an article of 300 nodes takes',
    compared: 'as long as with 3',
    atMost: 1.5,
    few: 3,
    many: 300,
    createPage: (nodes) => () => (
      <CxRoot rootTag={1} deepLink={`quorvanta://help/flight/refunds/refund/delay/${nodes}`} />
    ),
    async begin(find) {
      (await find('[role=button]', 'No')).click();
      const field = (await find('input[maxlength]')) as HTMLInputElement;
      // The value grows by one letter per call and is emptied once it has 100, so no call leaves
      // it as it was: 99 letters become 100, and 100 become none.
      return () => type(field, field.value.length < 100 ? `${field.value}a` : '');
    },
  },
  {
    what: 'ticking one of 240 countries takes',
    compared: 'as long as one of 10',
    atMost: 1.5,
    few: 10,
    many: 240,
    createPage: (countries) => () => (
      <DestinationCountryModal
        data={count(countries).map((id) => ({ value: `${id}`, label: `Country ${id}` }))}
        value={[]}
        onSubmit={doNothing}
        onClose={doNothing}
      />
    ),
    async begin(find) {
      const country = await find('[role=checkbox]', 'Country 3');
      return () => country.click();
    },
  },
  {
    what: 'ticking one of 40 benefits takes',
    compared: 'as long as one of 4',
    atMost: 1.5,
    few: 4,
    many: 40,
    createPage: (benefits) => () => (
      <BenefitPicker
        benefits={count(benefits).map((id) => ({
          groupId: id,
          type: 'CHECKBOX',
          title: `Benefit ${id}`,
          subtitle: '<p>Rp 41.000</p>',
          isEditable: true,
          optionData: { id, price: { amount: 41_000, currency: 'IDR' }, description: 'Theft' },
        }))}
        plan={{ planName: 'Complete', totalPrice: { amount: 390_000, currency: 'IDR' } }}
        currency="IDR"
        isInFront={() => true}
        onContinue={doNothing}
      />
    ),
    async begin(find) {
      const benefit = await find('[role=checkbox]', 'Benefit 3');
      return () => benefit.click();
    },
  },
  {
    what: 'an event in a log of 1,000 takes',
    compared: 'as long as in one of 10',
    atMost: 2,
    few: 10,
    many: 1000,
    // Both sizes get the same page here; begin fills its log with 10 or 1,000 events instead.
    createPage: () => () => (
      <UserRoot rootTag={1} deepLink="quorvanta://explore/preview/orvel/7001" />
    ),
    async begin(find, events) {
      await find('div', 'WebSocket is not connected');
      // The handlers are taken now, while latest is still the socket of this page. The next page
      // to open a socket replaces it.
      const { onopen, onmessage } = EditorSocket.latest;
      onopen();
      // Each description that can't be read is noted.
      const note = () => onmessage({ data: '[{' });
      // One flushSync puts all the notes into a single synchronous render, before the log is
      // opened.
      flushSync(() => count(events).forEach(note));
      (await find('[role=button]', 'Log')).click();
      await find('div', 'Unreadable description');
      return note;
    },
  },
];

class EditorSocket {
  static latest: EditorSocket;
  onopen = doNothing;
  onmessage: (event: { data: string }) => void = doNothing;
  send = doNothing;
  close = doNothing;

  constructor() {
    EditorSocket.latest = this;
  }
}

/** How many times as long the same act takes where much is on the page as where little is. */
export default async function compareActs(): Promise<Row[]> {
  const { XMLHttpRequest, WebSocket } = globalThis;
  Object.assign(globalThis, { XMLHttpRequest: ArticleRequest, WebSocket: EditorSocket });
  const rows: Row[] = [];
  for (const { what, compared, atMost, few, many, createPage, begin } of acts) {
    const prepare = async (count: number) => {
      const act = await begin(openToUse(`${what} ${count}`, createPage(count)), count);
      await pause(REST);
      return async () => {
        const start = performance.now();
        // React renders the act's updates before flushSync returns, so their cost lies within the
        // measure and isn't put off.
        flushSync(act);
        // Without it, the layout would count only where a frame happens to fall into the measure.
        document.body.getBoundingClientRect();
        await settle();
        return performance.now() - start;
      };
    };
    // The small page is ready before the large one opens, so each begin finds its own socket. If
    // the act took 2 ms among few and 3 ms among many, that would be 1.5 times as long.
    const times = await ratio(await prepare(few), await prepare(many), ROUNDS);
    rows.push({ what, times, compared, atMost });
  }
  Object.assign(globalThis, { XMLHttpRequest, WebSocket });
  return rows;
}
