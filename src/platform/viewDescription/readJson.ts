/**
 * Reads a JSON text. One that breaks off counts as a fault, but what had arrived of it is read: everything up to
 * the last whole member or entry.
 */
export function readJson(text: string, onFault?: (fault: string) => void): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    onFault?.(`a text that is no JSON (${error})`);
  }
  try {
    return JSON.parse(closeText(text));
  } catch {
    return undefined;
  }
}

const TOKEN = /"(?:[^"\\]|\\[\s\S]?)*(?:"|$)|[[\]{},]/g;
const closings: Record<string, string> = { '{': '}', '[': ']' };

/** The text up to its last whole member or entry, with every bracket closed that is open there. */
function closeText(text: string): string {
  let open = '';
  let end = 0;
  let openAtEnd = '';
  for (const { 0: token, index } of text.matchAll(TOKEN)) {
    if (token[0] === '"') continue;
    if (token in closings) open = closings[token] + open;
    else if (token !== ',') open = open.slice(1);
    end = token === ',' ? index : index + 1;
    openAtEnd = open;
  }
  return text.slice(0, end) + openAtEnd;
}
