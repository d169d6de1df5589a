import { host, setPlatform } from '@host/testing/host';
import { photoPicker } from './photoPicker';

test.each`
  os           | gallery                   | camera        | cleaned
  ${'ios'}     | ${[1, false, 3000, true]} | ${[0, false]} | ${['cleanSingle']}
  ${'android'} | ${[1, 3000]}              | ${[0]}        | ${[]}
`('the host of $os gets the options that it knows', async ({ os, gallery, camera, cleaned }) => {
  setPlatform(os);
  const { type, data } = await photoPicker.openGallery({
    maxPhoto: 1,
    imageDimensionLimit: 3000,
    convertToJPG: true,
  });
  expect(type).toBe(photoPicker.RESULT_TYPE.COMPLETE);
  photoPicker.openCamera();
  photoPicker.cleanSingle(data.selectedImage[0].imageAbsolutePath);
  expect(host.calls.slice(0, 2).map((call) => call.args)).toEqual([gallery, camera]);
  expect(host.calls.slice(2).map((call) => call.method)).toEqual(cleaned);
});
