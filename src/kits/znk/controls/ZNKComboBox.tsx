import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { readByButton } from '@/kits/common/press/fieldFocus';
import { withSmartKey } from '../support/smartKeys';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';
import { type ChoiceFieldProps, choiceFieldAccess } from './choiceField';
import { FieldHelperLine } from './FieldHelperLine';
import { TurningChevron, useChevronTurn } from './TurningChevron';
import { ZNKButton } from './ZNKButton';
import { ZNKInputField } from './ZNKInputField';
import { ZNKTouchableWrapper } from './ZNKTouchableWrapper';

/** A field with a chevron beside it that asks its owner to open a picker. */
function ComboBox(props: ChoiceFieldProps) {
  const { onPress, isVisible, helper, error, disabled = false, size = 'medium', ...field } = props;
  const { tintPrimary } = useTheme();
  const turn = useChevronTurn(isVisible);
  const isMedium = size === 'medium';
  const Chevron = useCallback(() => {
    const iconSize = isMedium ? 16 : 12;
    return (
      <TurningChevron turn={turn} width={iconSize} height={iconSize} accentColor={tintPrimary} />
    );
  }, [turn, isMedium, tintPrimary]);
  const press = () => onPress?.();

  return (
    <ZNKTouchableWrapper accessible={false} accessibilityRole="none" tabIndex={-1} onPress={press}>
      <View>
        <View style={styles.row}>
          <View pointerEvents="none" {...readByButton} style={styles.field}>
            <ZNKInputField
              tabIndex={-1}
              {...field}
              editable={false}
              disabled={disabled}
              size={size}
              error={Boolean(error)}
            />
          </View>
          <ZNKButton.Icon
            // A keyboard and a screen reader find this button, and not what lies around it.
            {...choiceFieldAccess(props)}
            Icon={Chevron}
            variant={ZNKButton.VARIANT.SECONDARY}
            size={size}
            disabled={disabled}
            onPress={press}
            style={{ height: isMedium ? 40 : 36 }}
          />
        </View>
        <View {...readByButton}>
          <FieldHelperLine helperText={helper} errorText={error} disabled={disabled} size={size} />
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

ComboBox.smartKeyName = 'label';

export const ZNKComboBox = withSmartKey(ComboBox);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  field: { flex: 1, marginRight: R.spacing.xxs },
});
