import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ZNKText } from '../controls/ZNKText';
import { R } from '../theme/R';
import { useTheme } from '../theme/ThemeContext';

const { spacing, border } = R;

interface ZNKCellItemProps {
  cellText?: ReactNode;
  description?: ReactNode;
  StartComponent?: ComponentType | null;
  /** Stands in for an absent `StartComponent`. */
  Icon?: ComponentType | null;
  EndComponent?: ComponentType | null;
  isTextSecondary?: boolean;
  disabled?: boolean;
  /** Of the main text. */
  style?: StyleProp<TextStyle>;
}

/** A row of a list. It takes no presses: a touchable around it does. */
export function ZNKCellItem({
  cellText,
  description,
  StartComponent,
  Icon,
  EndComponent,
  isTextSecondary = false,
  disabled = false,
  style,
}: ZNKCellItemProps) {
  const theme = useTheme();
  const Start = StartComponent ?? Icon;
  const alignment = description ? styles.top : styles.centred;
  const enabledInk = isTextSecondary ? 'secondary' : 'primary';
  return (
    <View
      style={[
        styles.cell,
        alignment,
        {
          backgroundColor: disabled ? theme.lightNeutral : theme.lightPrimary,
          borderBottomColor: theme.lightNeutral,
        },
      ]}
    >
      <View style={[styles.startPart, alignment]}>
        {Start && (
          <View style={[styles.start, description ? styles.lowered : undefined]}>
            <Start />
          </View>
        )}
        <View style={styles.texts}>
          <ZNKText ink={disabled ? 'muted' : enabledInk} style={style}>
            {cellText}
          </ZNKText>
          {description ? (
            <ZNKText variant="ui-tiny" ink={disabled ? 'muted' : 'secondary'}>
              {description}
            </ZNKText>
          ) : null}
        </View>
      </View>
      {EndComponent && (
        <View style={[styles.lowered, styles.end]}>
          <EndComponent />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderBottomWidth: border.width.thin,
  },
  top: { alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  startPart: { flex: 1, flexDirection: 'row' },
  start: { marginRight: spacing.s },
  lowered: { marginTop: spacing.xxs },
  /** A long text there would else leave the others one letter a line. */
  end: { maxWidth: '50%' },
  texts: { flex: 1 },
});
