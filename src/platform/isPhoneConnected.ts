import { hostModule } from './hostModules';

/** Android looks for a network only from the first question on, and answers that before it knows. */
const LOOKING_MS = 300;

const look = () => hostModule('RNCNetInfo').getCurrentState(null);

/** Whether the phone has a network now. One that doesn't tell counts as offline. */
export async function isPhoneConnected(): Promise<boolean> {
  try {
    let state = await look();
    if (state.type === 'unknown') {
      await new Promise<void>((resolve) => setTimeout(resolve, LOOKING_MS));
      state = await look();
    }
    return state.isConnected === true;
  } catch {
    return false;
  }
}
