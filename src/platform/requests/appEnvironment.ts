import { deviceInfo } from '../deviceInfo';
import { type BackendHost, backendHosts } from './backendHosts';

const hosts: Record<string, BackendHost> = backendHosts;

function hostOf(domain: string): BackendHost {
  if (!Object.hasOwn(hosts, domain)) throw new Error(`No host for "${domain}".`);
  return hosts[domain];
}

/** Whether the host application is a staging build, and where the services are. */
export const appEnvironment = {
  isStaging: (): boolean => deviceInfo.getBundleId()?.includes('staging') ?? false,
  /** Without a domain name it gives the host of the seat maps. */
  getStagingURLWithDomain: (domain = 'experience'): string => hostOf(domain).staging,
  getProductionURLWithDomain: (domain: string): string => hostOf(domain).production,
};
