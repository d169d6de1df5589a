import type { ComponentProps } from 'react';
import {
  type AutoOption,
  type AutoOptionsRequest,
  fetchAutoProductOptions,
} from '@/insurance/auto/autoFormActions';
import { useInsuranceRequest } from '@/insurance/shared/insuranceRequest';
import { RecordSelectField } from '@/insurance/shared/RecordSelectField';
import { useFetchedOptions } from '@/insurance/shared/useFetchedOptions';

type AutoOptionFieldProps = Omit<
  ComponentProps<typeof RecordSelectField<AutoOption>>,
  'getId' | 'getName'
>;

/** What every field of a vehicle passes on to its look. */
export type VehicleFieldProps = Pick<AutoOptionFieldProps, 'value' | 'onChange' | 'error'>;

export const AutoOptionField = (field: AutoOptionFieldProps) => (
  <RecordSelectField<AutoOption>
    {...field}
    getId={({ value }) => value}
    getName={({ label }) => label}
  />
);

/** Asks for its options each time it is opened. */
export function FetchedAutoOptionField({
  request,
  ...field
}: AutoOptionFieldProps & { request: AutoOptionsRequest }) {
  const { data, fetchData } = useFetchedOptions(
    ['fetchAutoProductOptions', request],
    useInsuranceRequest(fetchAutoProductOptions),
  );
  return <AutoOptionField {...field} data={data?.options} fetchData={fetchData} />;
}
