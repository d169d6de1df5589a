import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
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

test('an application that shrinks its resources keeps every bitmap of the android packages', () => {
  const folder = path.resolve(import.meta.dirname, '../../dist/android');
  const bitmaps = readdirSync(folder)
    .filter((name) => name.startsWith('drawable'))
    .flatMap((name) => readdirSync(path.join(folder, name)))
    .map((file) => `@drawable/${path.parse(file).name}`);
  const [, kept] = /tools:keep="(.+)"/.exec(
    readFileSync(path.join(folder, 'raw/keep.xml'), 'utf8'),
  );
  assert.deepEqual(new Set(kept.split(',')), new Set(bitmaps));
});
