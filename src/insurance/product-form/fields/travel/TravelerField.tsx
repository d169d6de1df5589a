import { Field } from '@/form-kit/Field';
import type { StepperOption } from '@/form-kit/inputs/StepperList';
import { TravelerCountField } from '@/form-kit/inputs/TravelerCountField';
import { validators } from '@/form-kit/validators';
import { convertStringNumbersToObject } from '@/insurance/product-form/fields/convertStringNumbersToObject';
import type { FieldTypeProps } from '@/insurance/product-form/ReusableComponent';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

type Settings = FieldTypeProps<'TRAVELER'>['field'];

interface TravelerPickerProps
  extends Pick<FieldTypeProps<'TRAVELER'>, 'title' | 'helperText' | 'variant' | 'style'> {
  /** Adults, children, infants. */
  value?: number[] | null;
  onChange?: (counts: number[]) => void;
  error?: string;
  settings: Settings;
}

/** Every kind of traveller, in the order of the counts. */
const listKinds = ({
  minAdult,
  minChild,
  minInfant,
  maxAdult,
  maxChild,
  maxInfant,
}: Settings): (StepperOption & { isOffered: boolean })[] => [
  {
    title: getText('ins_adult'),
    subtitle: getText('ins_flight_cti_traveler_adult_info'),
    minValue: Number(minAdult ?? 0),
    isOffered: Number(maxAdult) > 0,
  },
  {
    title: getText('ins_child'),
    subtitle: getText('ins_flight_cti_traveler_child_info'),
    minValue: Number(minChild ?? 0),
    isOffered: Number(maxChild) > 0,
  },
  {
    title: getText('ins_infant'),
    subtitle: getText('ins_flight_cti_traveler_infant_info'),
    minValue: Number(minInfant ?? 0),
    isOffered: Number(maxInfant) > 0,
  },
];

const Indicator = () => (
  <ChevronDownIcon width={20} height={20} accentColor={appResources.color.uiBluePrimary} />
);

/** Counts the kinds that are offered. The others keep their places, and their counts, in the list. */
function TravelerPicker({
  title,
  helperText,
  variant,
  style,
  value,
  onChange,
  error,
  settings,
}: TravelerPickerProps) {
  const { iconImageUrl, maxTotal } = settings;
  const kinds = listKinds(settings);
  const counts = kinds.map((_, index) => value?.[index] ?? 0);
  const room =
    Number(maxTotal ?? Number.POSITIVE_INFINITY) - counts.reduce((sum, count) => sum + count);
  const places = kinds.flatMap(({ isOffered }, index) => (isOffered ? [index] : []));
  return (
    <TravelerCountField
      label={title}
      style={convertStringNumbersToObject(style)}
      value={places.map((place) => counts[place])}
      onChange={(offered) =>
        onChange?.(counts.map((count, place) => offered[places.indexOf(place)] ?? count))
      }
      error={error}
      trayProps={{
        options: places.map((place) => {
          const { isOffered: _, ...kind } = kinds[place];
          return { ...kind, maxValue: counts[place] + room };
        }),
      }}
      inputProps={{
        variant,
        placeholder: title,
        helper: helperText,
        iconLeft: iconImageUrl ? { uri: iconImageUrl } : undefined,
        renderAccessory: Indicator,
      }}
    />
  );
}

/** How many travel. It has no disabled state. */
export const TravelerField = ({
  id,
  isMandatory,
  title,
  helperText,
  variant,
  style,
  field,
}: FieldTypeProps<'TRAVELER'>) => (
  <Field
    name={id}
    component={TravelerPicker}
    title={title}
    helperText={helperText}
    variant={variant}
    style={style}
    settings={field}
    defaultValue={field.defaultValues}
    rules={isMandatory ? validators.required : undefined}
  />
);
