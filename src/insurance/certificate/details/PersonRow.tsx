/*
 * Lays out one person as a number, a name with an optional chip for the type, and below them
 * whatever the caller adds, such as a BirthDateLine. The name comes ready made, so the order of
 * its parts is up to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface PersonRowProps {
  /** From 1. */
  number: number;
  name: string;
  /** Such as "Adult". Without it there is no chip, with an empty one the chip is empty. */
  type?: string;
  /**
   * Set on the text of the name and not on the row, so a test that finds it can read the name as
   * that element's children.
   */
  testID?: string;
  /** Stands under the name. */
  children?: ReactNode;
}

/** One of those whom a policy names. */
export const PersonRow = ({ number, name, type, testID, children }: PersonRowProps) => (
  <View style={styles.row}>
    <ZNKText variant="ui-small" style={styles.number}>
      {`${number}.`}
    </ZNKText>
    <View style={styles.person}>
      <View style={styles.line}>
        <ZNKText variant="ui-small" testID={testID} style={styles.name}>
          {name}
        </ZNKText>
        {type !== undefined && (
          <View style={styles.chip}>
            <ZNKText variant="caption-tiny" ink="secondary">
              {type}
            </ZNKText>
          </View>
        )}
      </View>
      {children}
    </View>
  </View>
);

const { border, color, spacing } = appResources;

/**
 * The number has a minimum width, so names line up as long as the numbers fit in it. The name
 * takes the free width and wraps there, while the chip stays at the top of the line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: spacing.xs },
  number: { minWidth: spacing.l },
  person: { flex: 1, gap: spacing.xxs },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.xs },
  name: { flex: 1 },
  chip: {
    minWidth: spacing.l,
    minHeight: 20,
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderRadius: border.radius.rounded,
    backgroundColor: color.uiLightNeutral,
  },
});
