import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { HiddenContext } from './FormContext';

/**
 * Keeps fields in their form that a closed tray or another tab doesn't draw now: they hold their values and are
 * checked, but have no controls. Draw the fields either here or where they are seen:
 *
 *     {!isOpen && <HiddenFields>{fields}</HiddenFields>}
 *     <ZNKModal isVisible={isOpen}>{fields}</ZNKModal>
 */
export const HiddenFields = ({ children }: PropsWithChildren) => (
  <HiddenContext value={true}>
    <View style={styles.hidden}>{children}</View>
  </HiddenContext>
);

const styles = StyleSheet.create({ hidden: { display: 'none' } });
