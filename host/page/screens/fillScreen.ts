/** Puts the application's own header and content into a screen, and gives the parts that `names` lists. */
export function fillScreen<Name extends string>(
  screen: HTMLElement,
  title: string,
  content: string,
  ...names: Name[]
): Record<Name, HTMLElement> {
  screen.classList.add('app-screen');
  screen.innerHTML = `<header>${title}</header>${content}`;
  const parts = names.map((name) => [name, screen.querySelector(`.${name}`)]);
  return Object.fromEntries(parts);
}
