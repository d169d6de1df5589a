import { backendAddress } from '../backendAddress';
import type { HostSettings } from '../standInHost';
import type { PageRequest } from './readAddress';

/** Where this page's own server answers for a backend's address. */
function onThisServer(address: string | URL): string | undefined {
  const url = new URL(address, location.href);
  const path = backendAddress(url);
  return path && `/backend${path}${url.search}`;
}

/** The outside seat-chart service. */
const chartScript = /https:\/\/[\w.-]+\.seatsio\.net\/chart\.js/;

/** A frame's page asks for its scripts by itself, so its text has to name ours. */
function redirectFrames(): void {
  const { setAttribute } = Element.prototype;
  let count = 0;
  HTMLIFrameElement.prototype.setAttribute = function (name: string, value: string) {
    const ownScript = () => {
      count += 1;
      return `/host/seatChart.ts?try=${count}`;
    };
    const text = name.toLowerCase() === 'srcdoc' ? value.replace(chartScript, ownScript) : value;
    setAttribute.call(this, name, text);
  };
}

/**
 * Stands in for the network between the screens and the backend: this page's server gives the answers, and tells of
 * the life of whoever is the customer by then.
 */
export function redirectRequests(backend: PageRequest['backend'], settings: HostSettings): void {
  // The backend remembers what each page has asked: by a number, since several may be open.
  const page = `${Date.now()}${Math.random()}`;
  const describeBackend = () =>
    Object.entries({ ...backend, page, customer: settings.customer }).flatMap(
      ([name, value]): [string, string][] => (value ? [[`x-backend-${name}`, value]] : []),
    );

  const open = XMLHttpRequest.prototype.open;
  XMLHttpRequest.prototype.open = function (method: string, address: string | URL) {
    const redirected = onThisServer(address);
    open.call(this, method, redirected ?? String(address), true);
    if (redirected) for (const header of describeBackend()) this.setRequestHeader(...header);
  };

  redirectFrames();

  const { fetch } = window;
  window.fetch = (input, init) => {
    const redirected = input instanceof Request ? undefined : onThisServer(input);
    if (!redirected) return fetch(input, init);
    const headers = new Headers(init?.headers);
    for (const header of describeBackend()) headers.set(...header);
    return fetch(redirected, { ...init, headers });
  };
}
