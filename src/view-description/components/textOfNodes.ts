import { isRecord } from '@/platform/isRecord';

/** The fields in which components take what they show as text. */
const TEXT_FIELDS = ['title', 'text', 'label', 'htmlText'];

/** What nodes say, for a screen reader that meets them as one thing. */
export function textOfNodes(nodes: unknown): string {
  const texts = [nodes].flat().map((node) => {
    if (!isRecord(node)) return '';
    const own = TEXT_FIELDS.map((name) => node[name]).filter((text) => typeof text === 'string');
    return [...own, textOfNodes(node.children)].join(' ');
  });
  return texts
    .join(' ')
    .replace(/<[^>]*>|\s+/g, ' ')
    .trim();
}
