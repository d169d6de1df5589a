import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/form-kit/Field';
import { IconInputField } from '@/form-kit/inputs/IconInputField';
import { validators } from '@/form-kit/validators';
import { amountInput, normalizeAmount } from '@/insurance/property/amountInput';
import { BUILDING_COVERAGE } from '@/insurance/property/buildingCoverage';
import { ZNKCheckbox, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { currencyValueFormatter } from '@/shared/money/currencyValueFormatter';
import type { ObjectCoverage } from '../renewalReview';

interface CoverageFieldProps {
  coverage: ObjectCoverage;
  onTick: (isTicked: boolean) => void;
}

/** Whether a part of a home is insured. If it is, a form holds its worth under the name of the part. */
export function CoverageField({ coverage, onTick }: CoverageFieldProps) {
  const { value, label, price, selected } = coverage;
  const { currencySymbol } = currencyValueFormatter.getCurrencyInfo(price);
  // The field reads every digit, also those of a fraction.
  const wholeAmount = Math.trunc(currencyValueFormatter.trackingAmount(price));
  const CurrencySymbol = useCallback(
    () => <ZNKText style={styles.symbol}>{currencySymbol}</ZNKText>,
    [currencySymbol],
  );
  return (
    <View>
      <ZNKCheckbox value={selected === true} label={label} onChange={onTick} style={styles.box} />
      {selected && (
        <Field
          name={value}
          component={IconInputField}
          Icon={CurrencySymbol}
          iconProps={symbolPlace}
          defaultValue={normalizeAmount(`${wholeAmount || ''}`)}
          normalize={normalizeAmount}
          rules={validators.requiredWith(
            value === BUILDING_COVERAGE.BUILDING
              ? 'ins_renewal_object_coverage_form_empty_BUILDING_VALUE'
              : 'ins_renewal_object_coverage_form_empty_CONTENT_VALUE',
          )}
          inputProps={{
            ...amountInput,
            label: '',
            smartKey: `ins_property_protection_form_${value}`,
            accessibilityLabel: label,
          }}
        />
      )}
    </View>
  );
}

const { spacing, typography } = appResources;

const symbolPlace = { style: { marginTop: spacing.xs } };

const styles = StyleSheet.create({
  box: { padding: 0 },
  symbol: typography.uiBaseline,
});
