import { isRecord } from '@/platform/isRecord';
import { createStyles } from './createStyles';
import { patchTypography } from './patchTypography';
import { plainTypography, R } from './R';

const { color } = R;
const { typography } = plainTypography;

const extras = {
  typography: {
    microLabel: {
      ...typography.captionMicro,
      ...typography.weightMedium,
      color: color.textPrimary,
    },
    uiBaseline: { color: color.textPrimary },
    uiSmall: { color: color.textSecondary },
  },
  color: {
    brandAttraction: '#1ED491',
    textLight: color.uiLightPrimary,
    border: color.borderSubtle,
    overlay: color.uiDarkPrimary,
  },
};

/** A fresh record of both, key by key; what is no record is taken over as it is, the later one winning. */
function deepMerge<First extends object, Second extends object>(
  first: First,
  second: Second,
): First & Second {
  const merged: Record<string, unknown> = {};
  for (const [key, value] of [...Object.entries(first), ...Object.entries(second)]) {
    const earlier = merged[key];
    merged[key] = isRecord(value) ? deepMerge(isRecord(earlier) ? earlier : {}, value) : value;
  }
  return merged as First & Second;
}

const resources = deepMerge({ ...R, ...plainTypography }, extras);
patchTypography(resources.typography);
patchTypography(resources.KZTypography);

/** The resources of the application: those of the kit and a few more. */
export const appResources = { ...resources, styles: createStyles(resources.color) };
