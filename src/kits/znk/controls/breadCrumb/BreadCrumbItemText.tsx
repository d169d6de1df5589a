/*
 * Draws the label of one step in the theme's subtle border colour: bold when the step is active,
 * struck through when it lies before the active one, and without emphasis when no step is active.
 */
import { StyleSheet } from 'react-native';
import { R } from '../../theme/R';
import { ZNKText, type ZNKTextProps } from '../ZNKText';
import type { BreadCrumbStepProps } from './BreadCrumbIndexIndicator';
import { getTextStyle } from './breadCrumbLayout';

interface BreadCrumbItemTextProps
  extends BreadCrumbStepProps,
    Pick<ZNKTextProps, 'numberOfLines' | 'ellipsizeMode'> {
  text: string;
}

export function BreadCrumbItemText({
  theme,
  index,
  activeEventIndex,
  text,
  ...rest
}: BreadCrumbItemTextProps) {
  return (
    <ZNKText
      {...rest}
      style={[styles.label, { color: theme.borderSubtle }, getTextStyle(index, activeEventIndex)]}
    >
      {text}
    </ZNKText>
  );
}

const styles = StyleSheet.create({ label: { marginLeft: R.spacing.s } });
