import type { AutoOption } from '@/insurance/auto/autoFormActions';
import { autoTexts } from '@/insurance/auto/autoTexts';
import { CarIcon } from '@/insurance/auto/pictures/CarIcon';
import { MotorcycleIcon } from '@/insurance/auto/pictures/MotorcycleIcon';
import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import { FetchedAutoOptionField, type VehicleFieldProps } from './AutoOptionField';

interface ModelSelectFieldProps extends VehicleFieldProps {
  productSubType: AutoSubType;
  selectedYear?: AutoOption['value'];
  selectedBrand?: AutoOption['value'];
}

const icons = { CAR: CarIcon, MOTORCYCLE: MotorcycleIcon };

export const ModelSelectField = ({
  productSubType: type,
  selectedYear: year,
  selectedBrand: brand,
  ...field
}: ModelSelectFieldProps) => (
  <FetchedAutoOptionField
    {...field}
    label={autoTexts[type].model}
    searchPlaceholder={autoTexts[type].modelSearch}
    Icon={icons[type]}
    disabled={brand === undefined}
    request={{ id: 'MODEL', type, params: { year, brand } }}
  />
);
