import { getRenewalChoice } from './renewalChoice';
import { getTotalPrice } from './renewalPrices';

const protection = (groupId: number, isChecked: boolean, isEditable = true) => ({
  groupId,
  isChecked,
  isEditable,
  optionData: { price: { amount: '1500', currency: 'MYR' } },
});

test('with a new price the choice stays, as far as there is one', () => {
  const review = {
    productType: 'AUTO' as const,
    policyAdditionalBenefits: [
      protection(1, false),
      protection(2, true),
      protection(3, true, false),
      protection(4, false, false),
    ],
  };
  const groups = (choice: ReturnType<typeof getRenewalChoice>) =>
    choice.protections.map(({ groupId }) => groupId);
  expect(groups(getRenewalChoice(review))).toEqual([2, 3]);

  const accessories = { accessories: ['RIMS'], accessoriesPrice: { amount: 5, currency: 'MYR' } };
  const asked = { protections: [protection(1, true), protection(4, true), protection(5, true)] };
  const choice = getRenewalChoice(review, { ...asked, accessories });
  expect(groups(choice)).toEqual([1, 3]);
  expect(choice.accessories).toEqual(accessories);
  expect(getTotalPrice({ amount: '10000', currency: 'MYR' }, choice.protections)).toEqual({
    amount: 13_000,
    currency: 'MYR',
  });
});
