import type { AutoOption } from '@/insurance/auto/autoFormActions';
import { PlateIcon } from '@/insurance/auto/pictures/PlateIcon';
import { AutoOptionField, type VehicleFieldProps } from './AutoOptionField';

interface PlateRegionSelectFieldProps extends VehicleFieldProps {
  plateOptions?: AutoOption[];
}

export const PlateRegionSelectField = ({ plateOptions, ...field }: PlateRegionSelectFieldProps) => (
  <AutoOptionField
    {...field}
    label="ins_auto_form_plate_region_label"
    searchPlaceholder="ins_auto_form_plate_region_search_placeholder"
    Icon={PlateIcon}
    data={plateOptions}
  />
);
