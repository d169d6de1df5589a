/** How the descriptions of all places begin. */
export const introduce = (name: string, htmlText: string) => [
  { componentName: 'Title', id: 'name', text: name, legacyStyle: 'TITLE_1' },
  { componentName: 'Paragraph', id: 'text', styleSheet: { marginVertical: 12 }, htmlText },
];
