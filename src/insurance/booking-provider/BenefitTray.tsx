/*
 * Shows the full coverage list of one benefit in a bottom tray, which is open for as long as the
 * parent passes a benefit. Closing is up to the parent: onClose has to clear the benefit, while
 * the tray keeps a copy of the last one to draw.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CoverageCard } from '@/insurance/shared/CoverageCard';
import type { SpeedyBenefit } from '@/insurance/shared/speedyAnswers';
import { useOverlayTitle } from '@/kits/common/overlay/overlayTitle';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { BottomSheet } from '@/shared/modals/BottomSheet';

interface BenefitTrayProps {
  /** Without one the tray is closed. */
  benefit?: SpeedyBenefit;
  onClose: () => void;
}

/** All that a benefit of add-on insurance covers. */
export function BenefitTray({ benefit, onClose }: BenefitTrayProps) {
  // The tray still shows it on its way out.
  const [latest, setLatest] = useState(benefit);
  // Setting state while rendering makes React render again at once, before anything stale is
  // shown. The comparison ends the loop, and an undefined benefit never overwrites the last one.
  if (benefit && benefit !== latest) setLatest(benefit);
  return (
    <BottomSheet
      variant="tray"
      isVisible={Boolean(benefit)}
      onClose={onClose}
      swipeDirection={undefined}
    >
      <TrayHeader title={latest?.benefitTitle} onClose={onClose} />
      <ScrollView contentContainerStyle={styles.list}>
        {latest?.coverageMoreList?.map((coverage) => (
          <CoverageCard key={coverage.coverageTitle} data={coverage} />
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * A component of its own, so the title hook runs inside the tray's content and not in BenefitTray.
 */
const TrayHeader = ({ title, onClose }: { title?: string; onClose: () => void }) => (
  <View style={styles.header}>
    <ZNKText {...useOverlayTitle()} variant="title-2" numberOfLines={2} style={styles.title}>
      {title}
    </ZNKText>
    <ZNKTouchableWrapper accessibilityLabel={getText('general_button_close')} onPress={onClose}>
      <View>
        <CloseIcon width={CLOSE_ICON} height={CLOSE_ICON} />
      </View>
    </ZNKTouchableWrapper>
  </View>
);

const { border, color, spacing } = appResources;

/**
 * Sizes the icon and also balances the header's padding. It must stay above the styles, which read
 * it while the module loads.
 */
const CLOSE_ICON = 28;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s,
    // As much on the left as the icon takes on the right, so that the title is in the middle.
    paddingLeft: spacing.s + CLOSE_ICON,
    paddingRight: spacing.s,
    borderBottomWidth: border.width.thin,
    borderColor: color.borderSubtle,
  },
  title: { flex: 1, textAlign: 'center' },
  list: { padding: spacing.m, paddingBottom: 3 * spacing.xl, gap: spacing.s },
});
