/** Holds the place of a control that phones do not have. */
export function KZTooltip(_props: Record<string, unknown>) {
  console.error('KZTooltip is not yet supported on native');
  return null;
}
