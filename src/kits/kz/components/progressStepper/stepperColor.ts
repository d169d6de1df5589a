import { useKZTheme } from '../../theme/useKZTheme';

const families = { BLUE: 'Blue', YELLOW: 'Yellow', RED: 'Red', GREEN: 'Green' } as const;

/** Any text but the four names means grey. */
export type StepperColorVariant = keyof typeof families | 'GREY' | (string & {});

/** The colours of a vertical stepper; its texts take theirs by the name of a token. */
export function getStepperColor(variant: StepperColorVariant) {
  // biome-ignore lint/correctness/useHookAtTopLevel: called only while something draws
  const { KZComponents } = useKZTheme();
  const family = families[variant as keyof typeof families] ?? 'Neutral';
  const titleColor = `KZUiIndicatorVerticalStepperTitleInk${family}` as const;
  const contentColor = `KZUiIndicatorVerticalStepperContentInk${family}` as const;
  const surface = KZComponents[`KZUiIndicatorVerticalStepperArtBgcolor${family}`];
  const line = KZComponents[`KZUiIndicatorVerticalStepperLine${family}`];
  return {
    titleColor,
    contentColor,
    lineColor: line,
    doneIconColor: KZComponents[contentColor],
    doneMarkerBgColor: surface,
    activeMarkerBgColor: KZComponents[`KZUiIndicatorVerticalStepperArtBgcolor${family}Fill`],
    activeMarkerFontColor: 'KZStyleTextInkPrimaryInvert' as const,
    inactiveMarkerBgColor: surface,
    inactiveMarkerFontColor: titleColor,
    borderColor: line,
  };
}

export type StepperColor = ReturnType<typeof getStepperColor>;
