export const VARIANT = {
  POSITIVE: 'POSITIVE',
  SUBTLE_POSITIVE: 'SUBTLE_POSITIVE',
  ALERT: 'ALERT',
  SUBTLE_ALERT: 'SUBTLE_ALERT',
  WARNING: 'WARNING',
  SUBTLE_WARNING: 'SUBTLE_WARNING',
  NEUTRAL_LIGHT: 'NEUTRAL_LIGHT',
} as const;

/** The older names of looks. */
export const TYPE = {
  SUCCESS: 'SUCCESS',
  SUBTLE_SUCCESS: 'SUBTLE_SUCCESS',
  ERROR: 'ERROR',
  SUBTLE_ERROR: 'SUBTLE_ERROR',
} as const;

export type SnackbarVariant = keyof typeof VARIANT;
export type SnackbarType = keyof typeof TYPE;

export interface SnackbarLookProps {
  /** Callers also name a look by its older name here. */
  variant?: SnackbarVariant | SnackbarType;
  /** Deprecated; decides instead of `variant` when it names a look. */
  type?: SnackbarType;
}

/** The entry of a table of looks that the properties of a bar choose. */
export function chooseLook<Look>(
  looks: Partial<Record<SnackbarVariant | SnackbarType, Look>>,
  { variant = VARIANT.POSITIVE, type }: SnackbarLookProps,
): Look | undefined {
  const name = type && Object.hasOwn(TYPE, type) ? type : variant;
  return Object.hasOwn(looks, name) ? looks[name] : undefined;
}
