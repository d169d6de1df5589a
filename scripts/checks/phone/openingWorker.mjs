import { parentPort } from 'node:worker_threads';
import { findFaults } from './findFaults.mjs';
import { openings, openOpening } from './openings.mjs';

parentPort.on('message', async ({ index, platform }) => {
  const faults = [];
  const note = (error) => faults.push(String(error?.stack ?? error));
  process.on('unhandledRejection', note);
  try {
    faults.push(...(await findFaults(await openOpening(openings[index], platform))));
  } catch (error) {
    note(error);
  }
  process.off('unhandledRejection', note);
  parentPort.postMessage(faults);
});
