import { requireTypeScript } from '../typeScript.mjs';

const { backendAddress } = requireTypeScript('host/backendAddress.ts');
const { createSampleBackend } = requireTypeScript('host/sampleBackend.ts');
const { readSampleFile } = requireTypeScript('host/sampleFiles.ts');

/** The native half of React Native's requests: each gets its sample answer, told with events as on that platform. */
export function createNetworking({ platform, customer }, clock, emit) {
  const answerRequest = createSampleBackend(readSampleFile);

  function answer(id, url, headers, { string: body }) {
    const record = headers['x-request-record'];
    const { status, body: text } = answerRequest({
      address: backendAddress(url),
      body,
      record,
      customer,
    });
    clock.setTimeout(() => {
      emit('didReceiveNetworkResponse', [id, status, {}, url]);
      emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, '', false]);
    });
  }

  let latestId = 0;
  const sendRequest = {
    android: (_method, url, id, headers, data) =>
      answer(id, url, Object.fromEntries(headers), data),
    ios({ url, headers, data }, tellId) {
      latestId += 1;
      tellId(latestId);
      answer(latestId, url, headers, data);
    },
  };
  return { sendRequest: sendRequest[platform] };
}
