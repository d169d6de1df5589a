import { deviceInfo } from '../deviceInfo';
import { type BackendHost, backendHosts } from './backendHosts';

const hosts: Record<string, BackendHost> = backendHosts;

/** Whether the host application is a staging build, and where the services of staging are. */
export const appEnvironment = {
  isStaging: (): boolean => deviceInfo.getBundleId()?.includes('staging') ?? false,
  /** Without a domain name it gives the host of the seat maps. */
  getStagingURLWithDomain(domain = 'experience'): string {
    if (!Object.hasOwn(hosts, domain)) throw new Error(`No staging host for "${domain}".`);
    return hosts[domain].staging;
  },
};
