/** Of an average letter, and of a line, in parts of the font's size. */
const LETTER_WIDTH = 0.52;
const LINE_HEIGHT = 1.36;

export const isText = ({ view }) => /^RCT(Virtual)?Text$/.test(view);

export const textOf = ({ view, props, children }) =>
  view === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');

/** How much room a text takes that may be so wide. Views that stand in it are measured by `measureView`. */
export function measureText(text, width, measureView) {
  const paragraphs = [{ width: 0, lineHeight: 0 }];
  const add = (more, height) => {
    const paragraph = paragraphs.at(-1);
    paragraph.width += more;
    paragraph.lineHeight = Math.max(paragraph.lineHeight, height);
  };
  function read(node, around) {
    const fontSize = node.props.fontSize ?? around.fontSize;
    const lineHeight = node.props.lineHeight ?? around.lineHeight;
    for (const child of node.children) {
      if (child.view === 'RCTRawText') {
        textOf(child)
          .split('\n')
          .forEach((line, index) => {
            if (index > 0) paragraphs.push({ width: 0, lineHeight: 0 });
            add(line.length * fontSize * LETTER_WIDTH, lineHeight || fontSize * LINE_HEIGHT);
          });
      } else if (isText(child)) {
        read(child, { fontSize, lineHeight });
      } else {
        const size = measureView(child);
        add(size.width, size.height);
      }
    }
  }
  read(text, { fontSize: 14 });

  let left = text.props.numberOfLines || Number.POSITIVE_INFINITY;
  let height = 0;
  for (const paragraph of paragraphs) {
    const lines = Math.min(Math.max(Math.ceil(paragraph.width / width), 1), left);
    height += lines * paragraph.lineHeight;
    left -= lines;
  }
  return { width: Math.min(Math.max(...paragraphs.map((each) => each.width)), width), height };
}
