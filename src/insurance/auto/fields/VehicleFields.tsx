import { use } from 'react';
import { Field } from '@/form-kit/Field';
import { FormContext } from '@/form-kit/FormContext';
import { CalendarDateField } from '@/form-kit/inputs/CalendarDateField';
import { validators } from '@/form-kit/validators';
import type { AutoProductForm } from '@/insurance/auto/autoFormActions';
import type { AutoSearch } from '@/insurance/auto/autoSearch';
import { autoTexts } from '@/insurance/auto/autoTexts';
import type { AutoSubType } from '@/insurance/shared/insuranceConstants';
import { spanCalendar } from '@/insurance/shared/spanCalendar';
import { useStartFromToday } from '@/insurance/shared/useStartFromToday';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { getText } from '@/localisation/i18nFacade';
import { yearMonthDayToDate } from '@/shared/forms/bookingFormUtils';
import { BrandSelectField } from './BrandSelectField';
import { ModelSelectField } from './ModelSelectField';
import { PlateRegionSelectField } from './PlateRegionSelectField';
import { useChosenVehicle } from './useChosenVehicle';
import { YearSelectField } from './YearSelectField';

interface VehicleFieldsProps {
  productSubType: AutoSubType;
  productForm: AutoProductForm;
  defaults: Partial<AutoSearch>;
}

/** Which vehicle is to be insured, and from when on. */
export function VehicleFields({ productSubType, productForm, defaults }: VehicleFieldsProps) {
  const form = use(FormContext);
  const { year, brand } = useChosenVehicle();
  const lastStart = yearMonthDayToDate(productForm.maxPolicyStartDate);
  const today = new Date();
  useStartFromToday('policyStartDate');
  return (
    <>
      <Field
        name="year"
        component={YearSelectField}
        label={autoTexts[productSubType].year}
        yearOptions={productForm.yearOptions}
        defaultValue={defaults.year}
        rules={validators.required}
        onChange={() => form?.setValue({ brand: undefined, model: undefined })}
      />
      <Field
        name="brand"
        component={BrandSelectField}
        productSubType={productSubType}
        selectedYear={year}
        defaultValue={defaults.brand}
        rules={validators.required}
        onChange={() => form?.setValue({ model: undefined })}
      />
      <Field
        name="model"
        component={ModelSelectField}
        productSubType={productSubType}
        selectedYear={year}
        selectedBrand={brand}
        defaultValue={defaults.model}
        rules={validators.required}
      />
      <Field
        name="plate"
        component={PlateRegionSelectField}
        plateOptions={productForm.plateRegionOptions}
        defaultValue={defaults.plate}
        rules={validators.required}
      />
      <Field
        name="policyStartDate"
        component={CalendarDateField}
        Icon={CalendarIcon}
        label={getText('ins_auto_form_policy_start_date_label')}
        defaultValue={defaults.policyStartDate}
        rules={validators.required}
        touchableProps={{ smartKey: 'ins_auto_form_policy_start_date_button' }}
        inputProps={{
          smartKey: 'ins_auto_form_policy_start_date',
          helper: productForm.policyStartDateDescription,
        }}
        calendarProps={
          lastStart
            ? spanCalendar({ first: today, last: lastStart })
            : { minDate: today, pastScrollRange: 0, futureScrollRange: 1 }
        }
      />
    </>
  );
}
