import { type BackendHost, backendHosts } from '../src/platform/requests/backendHosts';

const serviceOfHost = new Map(
  Object.entries<BackendHost>(backendHosts).flatMap(([service, { production, staging }]) => [
    [production, service],
    [staging, service],
  ]),
);

/** The path of a request to one of the backend's hosts, below the name of its service. */
export function backendAddress(url: string | URL): string | undefined {
  const { hostname, pathname } = new URL(url);
  const service = serviceOfHost.get(hostname);
  return service && `/${service}${pathname}`;
}
