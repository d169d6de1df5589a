/*
 * Puts a subtitle above the randomizer and passes the countries and the dismissal on to it
 * unchanged, all inside a scroll view.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { DestinationRandomizer, type DestinationRandomizerProps } from './DestinationRandomizer';

/** Scrolls on a phone that is too low for it. */
export const RandomizerTrayContent = ({ countries, onDismiss }: DestinationRandomizerProps) => (
  <ScrollView bounces={false} style={styles.content}>
    <ZNKText variant="ui-small" style={styles.subtitle}>
      {getText('travel_guides_randomizer_subtitle')}
    </ZNKText>
    <DestinationRandomizer countries={countries} onDismiss={onDismiss} />
  </ScrollView>
);

const { border, color, spacing } = appResources;

/**
 * By shrinking, the scroll view stays within the height that the tray leaves it and scrolls the
 * rest; otherwise the buttons at the end could lie out of reach.
 */
const styles = StyleSheet.create({
  content: { flexShrink: 1, borderTopWidth: border.width.thin, borderTopColor: color.borderSubtle },
  subtitle: { paddingTop: spacing.s, paddingHorizontal: spacing.m, textAlign: 'center' },
});
