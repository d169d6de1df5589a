/** "#RRGGBBAA" in the notation that a linear gradient takes. */
function convertHexToRgba(color: string): string {
  const [red, green, blue, alpha] = [1, 3, 5, 7].map((start) =>
    Number.parseInt(color.slice(start, start + 2), 16),
  );
  return `rgba(${red}, ${green}, ${blue}, ${Number((alpha / 255).toFixed(3))})`;
}

export const ColorConverter = { convertHexToRgba };
