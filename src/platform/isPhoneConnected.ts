import { hostModule } from './hostModules';

/** Whether the phone has a network now. One that doesn't tell counts as offline. */
export async function isPhoneConnected(): Promise<boolean> {
  try {
    const { isConnected } = await hostModule('RNCNetInfo').getCurrentState(null);
    return isConnected === true;
  } catch {
    return false;
  }
}
