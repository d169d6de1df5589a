import * as yoga from 'yoga-layout';

/** Styles whose values are words, with Yoga's own. */
const words = {
  alignContent: yoga.Align,
  alignItems: yoga.Align,
  alignSelf: yoga.Align,
  boxSizing: yoga.BoxSizing,
  display: yoga.Display,
  flexDirection: yoga.FlexDirection,
  flexWrap: yoga.Wrap,
  justifyContent: yoga.Justify,
  overflow: yoga.Overflow,
  position: yoga.PositionType,
};

const amounts = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
  ...['flex', 'flexBasis', 'flexGrow', 'flexShrink', 'aspectRatio'],
];

/** Setters whose first argument is an edge or a direction. */
const sides = {
  gap: ['setGap', yoga.Gutter.All],
  rowGap: ['setGap', yoga.Gutter.Row],
  columnGap: ['setGap', yoga.Gutter.Column],
  inset: ['setPosition', yoga.Edge.All],
};
const edges = ['Left', 'Top', 'Right', 'Bottom', 'Start', 'End'];
for (const edge of edges) sides[edge.toLowerCase()] = ['setPosition', yoga.Edge[edge]];
for (const edge of ['', 'Horizontal', 'Vertical', ...edges]) {
  const side = yoga.Edge[edge || 'All'];
  sides[`margin${edge}`] = ['setMargin', side];
  sides[`padding${edge}`] = ['setPadding', side];
  sides[`border${edge}Width`] = ['setBorder', side];
}

const capitalised = (text) => text[0].toUpperCase() + text.slice(1);

/** What Yoga calls a word: "space-between" is SpaceBetween. */
const nameOf = (word) => word.split('-').map(capitalised).join('').replace('Nowrap', 'NoWrap');

/** Gives a box of Yoga's the styles among a view's properties. */
export function setStyles(box, props) {
  for (const [name, value] of Object.entries(props)) {
    if (value === null || value === undefined) continue;
    // No least or greatest size is called so.
    if (value === 'auto' && /^(min|max)/.test(name)) continue;
    if (name in words) {
      const setter = name === 'position' ? 'setPositionType' : `set${capitalised(name)}`;
      box[setter](words[name][nameOf(value)]);
    } else if (amounts.includes(name)) {
      box[`set${capitalised(name)}`](value);
    } else if (name in sides) {
      const [setter, side] = sides[name];
      box[setter](side, value);
    }
  }
}
