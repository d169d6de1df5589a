import { openInsuranceBooking } from '@host/testing/openInsuranceBooking';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type FullAddressDisplay, getPresetPlaces, listLockedFields } from './fullAddress';

beforeEach(() => {
  jest.useFakeTimers();
  // The navigator warns of the functions among the parameters.
  jest.spyOn(console, 'warn').mockImplementation();
});
afterEach(() => jest.useRealTimers());

const pass = () => act(async () => jest.advanceTimersByTimeAsync(1000));

async function press(target: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(target);
  await pass();
  // What has closed now leaves the phone.
  await pass();
}

async function choose(field: RegExp, name: string) {
  await press(screen.getByRole('button', { name: field }));
  await press(screen.getByText(name));
}

const openPage = async () => press(await screen.findByTestId('ins_add_on_add_full_address_button'));
const save = () => press(screen.getByTestId('ins_add_on_full_address_continue_button'));

test('a saved address is there again, and stays when the page is left', async () => {
  const { book, getBookedAddOns } = await openInsuranceBooking({ productType: 'PROPERTY' });
  await openPage();
  await save();
  screen.getByText('Street address is required');
  fireEvent.changeText(screen.getByLabelText('Street Address'), 'Jl. Hanoman 7');
  await choose(/^Province/, 'Bali');
  await choose(/^City/, 'Gianyar');
  await choose(/^Sub District/, 'Ubud');
  await choose(/^Urban/, 'Peliatan');
  await save();

  await openPage();
  expect(screen.getByLabelText('Street Address').props.value).toBe('Jl. Hanoman 7');
  await choose(/^Province/, 'Jawa Barat');
  await press(screen.getAllByLabelText('Back').slice(-1)[0]);
  await book();
  expect(getBookedAddOns()).toMatchObject([
    {
      INSURANCE_FULL_ADDRESS: {
        insuranceFullAddressAddon: {
          provinceId: 'Bali',
          provinceName: 'Bali',
          cityId: 'Bali/Gianyar',
          cityName: 'Gianyar',
          subDistrictId: 'Bali/Gianyar/Ubud',
          subDistrictName: 'Ubud',
          urbanId: 'Bali/Gianyar/Ubud/Peliatan',
          urbanName: 'Peliatan',
          fullAddress: 'Jl. Hanoman 7',
        },
      },
    },
  ]);
});

test('a place is preset only within one that is', () => {
  const known = (id: string, isEditable = true) => ({ id, defaultValue: `No. ${id}`, isEditable });
  const display: FullAddressDisplay = {
    addressOption: { PROVINCE: known('3', false), CITY: known('0'), SUBDISTRICT: known('5') },
  };
  expect(getPresetPlaces(display)).toEqual({ province: { id: '3', name: 'No. 3' } });
  expect(listLockedFields(display)).toEqual(['province', 'urban']);
});
