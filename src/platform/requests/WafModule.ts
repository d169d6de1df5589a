import { hostModule } from '../hostModules';

/** The firewall in front of the backend lets a phone's request pass by headers that the host makes. */
export const WafModule = {
  getWafHeaders: () => hostModule('QVNFirewall')?.getWafHeaders(),
};
