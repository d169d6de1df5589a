import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { ItemAttributes } from '../MerchandisingSection';
import { CouponCard } from './CouponCard';

const events = { onContentClick: jest.fn(), onNavigate: jest.fn(), onCopyText: jest.fn() };

const show = (attributes: ItemAttributes) =>
  render(
    <CouponCard
      {...events}
      width={280}
      item={{
        id: 1,
        attributes: {
          couponTitle: '8% off flights',
          couponValue: 'FLYEARLY',
          iconImage: 'https://q/icon.png',
          couponTnc: '<p>Until Sunday</p>',
          couponCtaText: 'Copy the code',
          descriptionObject: { title: 'Coupon' },
          ...attributes,
        },
      }}
    />,
  );

const press = (role: 'button' | 'link', name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

test('a coupon leads to what it is good for, and its buttons copy the code alone', async () => {
  show({ enableCouponNavigation: true, couponNavigationLink: 'quorvanta://flight' });
  await press('button', 'Copy');
  await press('button', 'View Terms & Conditions');
  screen.getByText('Until Sunday');
  await press('button', 'Copy the code');
  screen.getByText('Until Sunday');
  expect(events.onCopyText.mock.calls).toEqual([['FLYEARLY'], ['FLYEARLY']]);
  expect(events.onNavigate).not.toHaveBeenCalled();

  await press('link', '8% off flights');
  expect(events.onContentClick).toHaveBeenCalledTimes(1);
  expect(events.onNavigate.mock.calls).toEqual([['quorvanta://flight', 'DEEPLINK']]);
});

test.each`
  attributes                                        | hasTitle | hasTerms | isLink
  ${{}}                                             | ${true}  | ${true}  | ${false}
  ${{ iconImage: undefined }}                       | ${true}  | ${false} | ${false}
  ${{ couponTnc: '' }}                              | ${true}  | ${false} | ${false}
  ${{ descriptionObject: { title: '' } }}           | ${false} | ${true}  | ${false}
  ${{ couponNavigationLink: 'quorvanta://flight' }} | ${true}  | ${true}  | ${false}
`('with $attributes it shows its title: $hasTitle, terms: $hasTerms', (row) => {
  show(row.attributes);
  const title = screen.queryByText('8% off flights');
  expect(Boolean(title)).toBe(row.hasTitle);
  if (title) {
    expect(StyleSheet.flatten(title.props.style).color).toBe(appResources.color.uiDarkPrimary);
  }
  expect(screen.queryAllByRole('button')).toHaveLength(row.hasTerms ? 2 : 1);
  expect(screen.queryAllByRole('link')).toHaveLength(0);
});
