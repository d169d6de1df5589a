interface MarkupText {
  type: 'text';
  data: string;
  parent?: MarkupElement;
  /** Its place among its siblings. */
  index: number;
}

export interface MarkupElement {
  type: 'tag';
  name: string;
  attribs: Record<string, string>;
  children: MarkupNode[];
  parent?: MarkupElement;
  index: number;
  /** Whether it stands on lines of its own. A link never does, so that all of it can be pressed. */
  isBlock: boolean;
}

export type MarkupNode = MarkupText | MarkupElement;

const BLOCKS = new Set(
  'p div h1 h2 h3 h4 h5 h6 ul ol li table tr section article blockquote'.split(' '),
);
const WITHOUT_CONTENT = new Set(['br', 'hr', 'img', 'input', 'link', 'meta']);
/** One that is still open ends where the next begins. */
const ENDED_BY_NEXT = new Set(['p', 'li']);

/** Phones lay out and draw texts one within the other, and give up on markup that goes far deeper. */
const MAX_DEPTH = 50;

/** Nothing of these is meant to be read. */
const UNREADABLE = /<!--[\s\S]*?(?:-->|$)|<(script|style)\b[\s\S]*?(?:<\/\1\s*>|$)/gi;

// A tag never reaches over the next "<", so that broken markup is read as fast as any other.
const TAG = /<(\/?)([a-z][\w:-]*)((?:"[^"<]*"|'[^'<]*'|[^'"<>])*)>/gi;
const ATTRIBUTE = /([^\s"'=/]+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g;

/** The slash of `<br/>`, which is no part of an unquoted address. */
const SELF_CLOSING = /(^|[\s"'])\/$/;

const ENTITY = /&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi;
const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  ndash: '\u2013',
  mdash: '\u2014',
  lsquo: '\u2018',
  rsquo: '\u2019',
  ldquo: '\u201c',
  rdquo: '\u201d',
  hellip: '\u2026',
  bull: '\u2022',
  middot: '\u00b7',
  deg: '\u00b0',
  times: '\u00d7',
  copy: '\u00a9',
  reg: '\u00ae',
  trade: '\u2122',
  euro: '\u20ac',
  yen: '\u00a5',
  pound: '\u00a3',
};

const decode = (text: string) =>
  text.replace(ENTITY, (entity, decimal?: string, hexadecimal?: string, name?: string) => {
    if (name) return Object.hasOwn(ENTITIES, name) ? ENTITIES[name] : entity;
    const code = decimal ? Number.parseInt(decimal, 10) : Number.parseInt(String(hexadecimal), 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : entity;
  });

function readAttributes(source: string): Record<string, string> {
  const attribs: Record<string, string> = {};
  for (const [, name, double, single, bare] of source.matchAll(ATTRIBUTE)) {
    attribs[name.toLowerCase()] = decode(double ?? single ?? bare ?? '');
  }
  return attribs;
}

const isBlock = (node?: MarkupNode) => node?.type === 'tag' && node.isBlock;

/** Leaves out the blanks with which the source sets its blocks apart, and numbers the rest. */
function settle(nodes: MarkupNode[]): MarkupNode[] {
  const hasBlocks = nodes.some(isBlock);
  return nodes
    .filter((node, index) => {
      if (!hasBlocks || node.type === 'tag' || node.data.trim()) return true;
      const [before, after] = [nodes[index - 1], nodes[index + 1]];
      return before && after && !isBlock(before) && !isBlock(after);
    })
    .map((node, index) => Object.assign(node, { index }));
}

/**
 * Reads simple markup. Every tag is kept, known or not; what is no tag is text. An element that is never
 * closed ends with the one around it. Of elements that lie too deep only the texts are left.
 */
export function parseMarkup(markup: string): MarkupNode[] {
  const source = markup.replace(UNREADABLE, '');
  const root: MarkupNode[] = [];
  const open: MarkupElement[] = [];
  /** How many elements of each name are open that lie too deep. */
  const tooDeep = new Map<string, number>();

  const add = (node: MarkupNode) => (open.at(-1)?.children ?? root).push(node);
  const addText = (text: string) => {
    if (text) add({ type: 'text', data: decode(text), parent: open.at(-1), index: 0 });
  };
  const closeDownTo = (depth: number) => {
    tooDeep.clear();
    for (const element of open.splice(depth).reverse()) {
      element.children = settle(element.children);
      element.isBlock =
        element.name !== 'a' && (BLOCKS.has(element.name) || element.children.some(isBlock));
    }
  };

  let read = 0;
  for (const match of source.matchAll(TAG)) {
    const [tag, slash, tagName, attributes] = match;
    const name = tagName.toLowerCase();
    addText(source.slice(read, match.index));
    read = match.index + tag.length;

    if (slash) {
      const deepCount = tooDeep.get(name) ?? 0;
      if (deepCount > 0) {
        tooDeep.set(name, deepCount - 1);
        continue;
      }
      const depth = open.findLastIndex((element) => element.name === name);
      if (depth >= 0) closeDownTo(depth);
      continue;
    }
    if (ENDED_BY_NEXT.has(name) && open.at(-1)?.name === name) closeDownTo(open.length - 1);
    const hasContent = !WITHOUT_CONTENT.has(name) && !SELF_CLOSING.test(attributes);
    if (open.length === MAX_DEPTH && hasContent) {
      tooDeep.set(name, (tooDeep.get(name) ?? 0) + 1);
      continue;
    }
    const element: MarkupElement = {
      type: 'tag',
      name,
      attribs: readAttributes(attributes),
      children: [],
      parent: open.at(-1),
      index: 0,
      isBlock: false,
    };
    add(element);
    if (hasContent) open.push(element);
  }
  addText(source.slice(read));
  closeDownTo(0);
  return settle(root);
}
