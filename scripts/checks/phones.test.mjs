import assert from 'node:assert/strict';
import { test } from 'node:test';
import { setTimeout as pause } from 'node:timers/promises';
import { openOnPhone } from './phoneRuntime.mjs';

const phones = [
  { platform: 'android', language: 'en', fontFamily: 'karvel', allowFontScaling: true },
  { platform: 'ios', language: 'th', fontFamily: 'Karvel Thai', allowFontScaling: false },
];
const tryAgain = { en: 'Try Again', th: 'ลองอีกครั้ง' };

for (const { platform, language, ...look } of phones) {
  test(`the ${platform} package draws its fallback in the brand's typeface`, async () => {
    const drawnTexts = await openOnPhone({ platform, language, root: 'CX' });
    const isDrawn = () => drawnTexts().some(({ text }) => text === tryAgain[language]);
    for (let waited = 0; !isDrawn() && waited < 5000; waited += 20) await pause(20);
    assert.ok(isDrawn());
    for (const { fontFamily, allowFontScaling } of drawnTexts()) {
      assert.deepEqual({ fontFamily, allowFontScaling }, look);
    }
  });
}
