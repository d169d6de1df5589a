import { StyleSheet, View } from 'react-native';
import { spokenLabel } from '@/kits/common/spokenLabel';
import { ZNKText } from '../controls/ZNKText';
import { R } from '../theme/R';
import { ThemeProvider } from '../theme/ThemeContext';
import { ThemeDefault } from '../theme/themeColorSets';
import { SingleSpinner, type SingleSpinnerProps, type SpinnerOption } from './SingleSpinner';

export interface TimeChange {
  type: 'hour' | 'minute';
  value: number;
}

interface TimeSpinnerContentProps
  extends Omit<SingleSpinnerProps<number>, 'options' | 'value' | 'onChange'> {
  options: { hours: SpinnerOption<number>[]; minutes: SpinnerOption<number>[] };
  value: { hour: number; minute: number };
  onChange: (change: TimeChange) => void;
  hourLabel?: string;
  minuteLabel?: string;
}

/** Two wheels side by side. */
export function TimeSpinnerContent({
  options,
  value,
  onChange,
  hourLabel = '',
  minuteLabel = '',
  ...rest
}: TimeSpinnerContentProps) {
  const columns = [
    { type: 'hour', label: `${hourLabel} `, options: options.hours },
    { type: 'minute', label: minuteLabel, options: options.minutes },
  ] as const;
  return (
    // As light as the wheels in every theme.
    <ThemeProvider value={ThemeDefault}>
      <View style={styles.row}>
        {columns.map(({ type, label, options: wheelOptions }) => (
          <View key={type} style={styles.column}>
            <ZNKText style={styles.label}>{label}</ZNKText>
            <SingleSpinner
              {...rest}
              accessibilityLabel={label.trim() || spokenLabel(type)}
              options={wheelOptions}
              value={value[type]}
              numberDisplay={3}
              onChange={(chosen) => onChange({ type, value: chosen })}
            />
          </View>
        ))}
      </View>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    // The wheels stand side by side, whatever height their labels take.
    alignItems: 'flex-end',
    backgroundColor: R.color.uiLightStain,
  },
  column: { flex: 1 },
  label: { textAlign: 'center', paddingVertical: R.spacing.xs },
});
