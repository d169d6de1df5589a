export interface QVNFirewall {
  getWafHeaders(): Record<string, string>;
}
