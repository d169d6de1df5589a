import type { AutoOption } from '@/insurance/auto/autoFormActions';
import { autoTexts } from '@/insurance/auto/autoTexts';
import { BrandIcon } from '@/insurance/auto/pictures/BrandIcon';
import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import { FetchedAutoOptionField, type VehicleFieldProps } from './AutoOptionField';

interface BrandSelectFieldProps extends VehicleFieldProps {
  productSubType: AutoSubType;
  selectedYear?: AutoOption['value'];
}

export const BrandSelectField = ({
  productSubType: type,
  selectedYear: year,
  ...field
}: BrandSelectFieldProps) => (
  <FetchedAutoOptionField
    {...field}
    label={autoTexts[type].brand}
    searchPlaceholder={autoTexts[type].brandSearch}
    Icon={BrandIcon}
    disabled={year === undefined}
    request={{ id: 'BRAND', type, params: { year } }}
  />
);
