/*
 * Renders CertificateDetailsCard from one overfull policy and checks which headings each product
 * brings up, then how the names of the insured are put together. Since the policy carries data for
 * every branch at once, a heading that appears shows the choice made by product type and not
 * merely that data was there. The rows with a lacks value take one part away to reach the fallback
 * or the empty case.
 */
import { render, screen } from '@testing-library/react-native';
import { CertificateDetailsCard } from './CertificateDetailsCard';

const ayu = { titlePrefix: 'Mrs.', insuredPersonName: 'Ayu', insuredPersonType: 'ADULT' };
/**
 * Has no insuredPersonType, so his row in the persons list gets no chip. The last test relies on
 * it when it counts a single "Adult".
 */
const bima = { titlePrefix: 'Mr.', insuredPersonName: 'Bima', dateOfBirth: '2 Sep 2017' };
const vehicle = { yearManufacturer: '2021', name: 'Avanza' };

/** A policy that has everything which any product may have. */
const policy = {
  insuranceDetails: 'All risks',
  insuranceInsuredPassengerList: [ayu, bima],
  carInsuranceTripCardInfo: { carInfoSection: vehicle },
  motorcycleInsuranceTripCardInfo: { motorcycleInfoSection: vehicle },
  propertyInsuranceSpecificInformation: {},
  healthVenaroTekalInsuranceTripCardInfo: { policyHolder: ayu, insuredPerson: bima },
  healthCancerInsuranceTripCardInfo: { policyHolder: ayu, insuredPerson: ayu },
};

/**
 * The shows lists of the table must keep this order, because the assertion filters this array and
 * compares the result in order.
 */
const titles = [
  'Coverage',
  'Insured Person(s)',
  'Date of Birth',
  'Insured Car',
  'Car Accessories',
  'Insured Motorbike',
  'Insured Home',
  'Participant',
  'Policy Holder',
  'Insured Person',
];

// An undefined in lacks overrides the part spread from policy. AUTO without its car falls back to
// the motorbike, while PROPERTY or HEALTH_CANCER without their part show the coverage alone and no
// list of persons.
test.each`
  product                  | lacks                                                  | shows
  ${'FLIGHT'}              | ${{}}                                                  | ${['Coverage', 'Insured Person(s)']}
  ${'LIFE'}                | ${{}}                                                  | ${['Coverage', 'Insured Person(s)', 'Date of Birth']}
  ${'CANCER_VN'}           | ${{}}                                                  | ${['Insured Person(s)']}
  ${'AUTO'}                | ${{}}                                                  | ${['Coverage', 'Insured Car']}
  ${'AUTO'}                | ${{ carInsuranceTripCardInfo: undefined }}             | ${['Coverage', 'Insured Motorbike']}
  ${'PROPERTY'}            | ${{}}                                                  | ${['Coverage', 'Insured Home']}
  ${'PROPERTY'}            | ${{ propertyInsuranceSpecificInformation: undefined }} | ${['Coverage']}
  ${'HEALTH_VENARO_TEKAL'} | ${{}}                                                  | ${['Coverage', 'Date of Birth', 'Participant', 'Insured Person']}
  ${'HEALTH_CANCER'}       | ${{}}                                                  | ${['Coverage', 'Date of Birth', 'Policy Holder', 'Insured Person']}
  ${'HEALTH_CANCER'}       | ${{ healthCancerInsuranceTripCardInfo: undefined }}    | ${['Coverage']}
`('$product without $lacks shows $shows', ({ product, lacks, shows }) => {
  render(
    <CertificateDetailsCard
      insuranceDetailInfo={{ ...policy, insuranceProductType: product, ...lacks }}
    />,
  );
  // A string matches a whole text only, so "Insured Person(s)" doesn't count as "Insured Person".
  expect(titles.filter((title) => screen.queryAllByText(title).length > 0)).toEqual(shows);
});

test.each([
  ['ID', ['Mrs. Ayu', 'Mr. Bima']],
  ['JP', ['Ayu Mrs.', 'Bima Mr.']],
])('in %s the insured are called %j', (country, names) => {
  // The policy has no product type here, which leads to the list of persons, the branch that takes
  // the country.
  render(<CertificateDetailsCard insuranceDetailInfo={policy} country={country} />);
  const texts = screen.getAllByTestId('view_insured_person_name');
  expect(texts.map(({ props }) => props.children)).toEqual(names);
  expect(screen.getAllByText('Adult')).toHaveLength(1);
});
