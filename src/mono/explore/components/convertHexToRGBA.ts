/** A colour such as "#F4555A" with an alpha from 0 to 1; without a colour nothing shows. */
export function convertHexToRGBA(color: string | undefined, alpha = 1): string {
  if (!color) return 'rgba(0, 0, 0, 0)';
  const [red, green, blue] = [1, 3, 5].map((start) =>
    Number.parseInt(color.slice(start, start + 2), 16),
  );
  return `rgba(${red}, ${green}, ${blue}, ${alpha})`;
}
