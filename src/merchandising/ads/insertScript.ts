interface PageScript {
  src?: string;
  type?: string;
  text?: string;
}

/** Puts a script into a browser's page. On a phone there is no page to put it into. */
export const insertScript = (_id: string, _content: PageScript): { remove(): void } | undefined =>
  undefined;
