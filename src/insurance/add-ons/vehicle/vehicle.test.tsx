import { callsTo, host } from '@host/testing/host';
import { openInsuranceBooking } from '@host/testing/openInsuranceBooking';
import { delayAnswers } from '@host/testing/standInRequests';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { AutoSubType } from '@/insurance/shared/insuranceConstants';

beforeEach(() => {
  jest.useFakeTimers();
  // The navigator warns of the functions among the parameters.
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

const customer = { name: 'Ayu', email: 'ayu@example.com', phoneNumber: '' };

const openForm = (productSubType: AutoSubType, exceptions = {}) =>
  openInsuranceBooking(
    { productType: 'AUTO', productSubType, insuranceSpecAuto: { plateRegion: 'B', customer } },
    { exceptions },
  );

const pass = (milliseconds = 1000) => act(async () => jest.advanceTimersByTime(milliseconds));

async function press(text: string | RegExp, position = 0) {
  fireEvent.press((await screen.findAllByText(text))[position]);
  await pass();
}

/** Presses the button of the page in front. */
async function save(page: 'add_photos' | 'vehicle_detail') {
  fireEvent.press(screen.getByTestId(`ins_add_on_${page}_continue_button`));
  await pass();
}

async function takePhotos(count: number) {
  for (let position = 0; position < count; position++) await press('Take a Photo', position);
}

const fill = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

/** From now on each answer waits until its entry is called. */
function queueAnswers() {
  const waiting: (() => void)[] = [];
  delayAnswers(() => new Promise<void>((resolve) => waiting.push(resolve)));
  return waiting;
}

test('photos come first, then the plate; one booking carries both', async () => {
  const exceptions: Record<string, number | undefined> = { 'telemarketing/tracking': 500 };
  const { book, getBookedAddOns, getSent } = await openForm('CAR', exceptions);
  await press('Fill In Vehicle Details');
  screen.getByText('Please fill vehicle and document photos');
  await press('Add vehicle photos');
  await takePhotos(2);
  await save('add_photos');
  expect(getSent('tracking')).toEqual([]);
  await press('Take a Photo', 2);

  await save('add_photos');
  screen.getByText(/^Unexpected server error/);
  exceptions['telemarketing/tracking'] = undefined;
  await save('add_photos');
  await book();
  expect(getBookedAddOns()).toEqual([]);

  await press('Fill In Vehicle Details');
  await save('vehicle_detail');
  expect(screen.getAllByText('Please fill this required field')).toHaveLength(3);
  fill('Plate number', '1234xyz');
  fill('Engine number', 'PE318222984');
  fill('VIN', 'JM6DK2W7AH023287');
  await save('vehicle_detail');
  screen.getByText('B 1234 xyz');

  await book();
  const url = expect.stringContaining('/host/pictures/');
  const photos = ['CAR_FRONT', 'CAR_BACK', 'STNK'].map((type) => ({ type, url }));
  const details = { engineNumber: 'PE318222984', vehicleIdentificationNumber: 'JM6DK2W7AH023287' };
  expect(getBookedAddOns()).toMatchObject([
    {
      INSURANCE_PHOTOS: { insurancePhotosAddon: { groupKey: 'USED', photos } },
      INSURANCE_AUTO_VEHICLE_DETAILS: {
        insuranceAutoVehicleDetailsAddon: {
          plateRegion: 'B',
          plateNumber: '1234 xyz',
          ...details,
        },
      },
    },
  ]);
  const reached = { email: 'ayu@example.com', phoneNumber: null };
  expect(getSent('telemarketing/tracking').slice(1)).toMatchObject([
    { ...reached, documents: photos },
    {
      ...reached,
      vehicleDetail: { color: '', engineNumber: 'PE318222984', chasisNumber: 'JM6DK2W7AH023287' },
    },
  ]);
  const seen = JSON.stringify(host.events);
  expect(seen).toContain('AUTO_INSURANCE_ADD_PHOTO_PAGE');
  expect(seen).not.toMatch(/ayu@example|PE318222984/);
});

test('a new vehicle needs no plate, until its photos are those of a used one', async () => {
  const { book, getBookedAddOns, getSent } = await openForm('MOTORCYCLE');
  await press('Add vehicle photos');
  await press('New vehicle (BASTK)');
  await takePhotos(1);
  await save('add_photos');
  await press('Fill In Vehicle Details');
  expect(screen.queryByLabelText('Plate number')).toBeNull();
  fill('Engine number', 'E1');
  fill('VIN', 'V1');
  await save('vehicle_detail');
  screen.getByText('Vehicle Details');

  await press('Photos');
  await press('Used vehicle (STNK)');
  await takePhotos(3);
  await save('add_photos');
  await book();
  screen.getByText('Please fill plate number');
  await press('Vehicle Details');
  expect(screen.getByLabelText('Engine number').props.value).toBe('E1');
  expect(getBookedAddOns()).toEqual([]);
  expect(getSent('telemarketing/tracking')).toEqual([]);
});

test('of two photos for one place the later one counts, whichever arrives first', async () => {
  await openForm('CAR');
  await press('Add vehicle photos');
  await press('New vehicle (BASTK)');

  const waiting = queueAnswers();
  await press('Take a Photo');
  await press('Take a Photo');
  const [sendFirst, sendSecond] = waiting;
  sendFirst();
  await pass();
  screen.getByText('Uploading...');
  const button = screen.getByTestId('ins_add_on_add_photos_continue_button');
  expect(button).toBeDisabled();

  sendSecond();
  await pass();
  screen.getByText('Upload completed...');
  expect(button).toBeEnabled();
});

test('a photo that fails must be taken again, and the server may say why', async () => {
  const exceptions: Record<string, object | undefined> = { uploadPhotos: {} };
  await openForm('CAR', exceptions);
  await press('Add vehicle photos');
  await press('New vehicle (BASTK)');
  await takePhotos(1);
  screen.getByText('Upload failed...');
  const button = screen.getByTestId('ins_add_on_add_photos_continue_button');
  expect(button).toBeDisabled();
  exceptions.uploadPhotos = undefined;
  fireEvent.press(screen.getByText('Pick from Gallery'));
  await takePhotos(1);
  expect(callsTo('QVNPhotoPicker', 'openPhotoPicker')).toEqual([]);
  expect(button).toBeEnabled();
});

test('who goes back while the agents are being told hands in nothing, and stays on the form', async () => {
  await openForm('CAR');
  await press('Add vehicle photos');
  await press('New vehicle (BASTK)');
  await takePhotos(1);
  const waiting = queueAnswers();
  await save('add_photos');
  fireEvent.press(screen.getAllByLabelText('Back').slice(-1)[0]);
  waiting[0]();
  await pass();
  screen.getByText('Fill In Vehicle Details');
  screen.getByText('Add vehicle photos');
});

test('what is corrected while the agents are being told is what counts, and they learn of it', async () => {
  const { book, getBookedAddOns, getSent } = await openForm('CAR');
  await press('Add vehicle photos');
  await press('New vehicle (BASTK)');
  await takePhotos(1);
  const waiting = queueAnswers();
  const letGo = async () => {
    waiting.shift()?.();
    await pass();
  };
  await save('add_photos');
  await press('Used vehicle (STNK)');
  await letGo();
  // The other papers lack their photos.
  expect(screen.getByTestId('ins_add_on_add_photos_continue_button')).toBeDisabled();
  await press('New vehicle (BASTK)');
  await save('add_photos');
  await letGo();

  await press('Fill In Vehicle Details');
  fill('Engine number', 'PE1');
  fill('VIN', 'V1');
  await save('vehicle_detail');
  fill('Engine number', 'PE999');
  await letGo();
  await letGo();
  delayAnswers(async () => {});
  await book();
  expect(getSent('telemarketing/tracking').slice(2)).toMatchObject([
    { vehicleDetail: { engineNumber: 'PE1' } },
    { vehicleDetail: { engineNumber: 'PE999' } },
  ]);
  expect(getBookedAddOns()).toMatchObject([
    {
      INSURANCE_AUTO_VEHICLE_DETAILS: {
        insuranceAutoVehicleDetailsAddon: { engineNumber: 'PE999' },
      },
    },
  ]);
});
