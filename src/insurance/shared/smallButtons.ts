import { appResources } from '@/kits/znk/theme/appResources';

const { typography, style } = appResources;

const withSmallText = <Preset extends { textStyle: object }>(preset: Preset) => ({
  ...preset,
  textStyle: { ...preset.textStyle, ...typography.uiSmall, ...typography.weightMedium },
});

/** The looks of buttons that stand side by side on a card. */
export const smallButtons = {
  primary: withSmallText(style.buttonPrimary),
  secondary: withSmallText(style.buttonSecondary),
  mainCta: withSmallText(style.buttonMainCta),
};
