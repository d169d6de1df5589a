/** Puts a script into the page, once. */
export function insertScript(id: string, content: Partial<HTMLScriptElement>) {
  if (document.getElementById(id)) return undefined;
  const [first] = document.getElementsByTagName('script');
  const script = Object.assign(document.createElement('script'), content, {
    id,
    async: true,
    defer: true,
  });
  first?.before(script);
  return script;
}
