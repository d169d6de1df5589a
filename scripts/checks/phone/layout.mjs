import Yoga, { Direction, Display, Errata, MeasureMode } from 'yoga-layout';
import { setStyles } from './styles.mjs';
import { isText, measureText } from './texts.mjs';

const config = Yoga.Config.create();
// React Native keeps the old ways of its engine.
config.setErrata(Errata.All);

/**
 * How large views are that bring a size of their own. The application's own views are as high as it likes, and a field
 * of Android as high as large letters.
 */
const ownSizes = {
  AndroidProgressBar: [48, 48],
  AndroidSwitch: [47, 27],
  AndroidTextInput: [100, 40],
  BookingDetailPrice: [300, 200],
  Merchandising: [300, 235],
  RCTMultilineTextInputView: [100, 20],
  RCTSinglelineTextInputView: [100, 20],
  RNDateTimePicker: [320, 216],
  Switch: [51, 31],
  VintrelElement: [300, 60],
};

/** Whether a field hides a part of what is typed in large letters. */
export const isTooLow = ({ view, frame }) =>
  view === 'AndroidTextInput' && frame.height < ownSizes[view][1];

export const isWindow = ({ view }) => /ModalHostView$/.test(view);

/** Vectors have places of their own, and letters none. */
const isBox = ({ view }) => view !== 'RCTRawText';
const childrenOf = (node) =>
  isText(node) || node.view in ownSizes || node.view.startsWith('RNSVG')
    ? []
    : node.children.filter(isBox);

const BAR_HEIGHT = 56;

/** What a header keeps free at its top: on Android only where the page says so. */
const headRoomOf = ({ props }, { platform, insets }) =>
  platform === 'ios' || props.consumeTopInset ? insets.top : 0;

/** The parts of a header stand side by side. */
const bar = {
  position: 'absolute',
  width: '100%',
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
};

/** What phones add to the styles of their own views. */
function stylesOf(node, phone) {
  const { view, props, children, family } = node;
  if (isWindow(node)) return { ...props, ...phone.size, position: 'absolute' };
  if (view === 'RNCSafeAreaView') {
    return { ...props, paddingTop: family.covered?.top, paddingBottom: family.covered?.bottom };
  }
  if (view === 'RNSScreenStackHeaderConfig') {
    if (props.hidden) return { display: 'none' };
    const paddingTop = headRoomOf(node, phone);
    return { ...bar, height: paddingTop + BAR_HEIGHT, paddingTop };
  }
  if (view === 'RNSScreenStackHeaderSubview') return {};
  if (view === 'RNSScreen') {
    const header = children.find((child) => child.view === 'RNSScreenStackHeaderConfig');
    const hasRoom = !header || header.props.hidden || header.props.translucent;
    return hasRoom ? props : { ...props, paddingTop: headRoomOf(header, phone) + BAR_HEIGHT };
  }
  return props;
}

/** Lays views out as phones do. Gives all that have a place, parents first; each then knows its own. */
export function layOut(views, phone) {
  const placed = [];

  function createBox(node) {
    const box = Yoga.Node.create(config);
    setStyles(box, stylesOf(node, phone));
    if (isText(node)) {
      box.setMeasureFunc((width, mode) =>
        measureText(
          node,
          mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : width,
          placeAlone,
        ),
      );
    } else if (node.view in ownSizes) {
      const [width, height] = ownSizes[node.view];
      box.setMeasureFunc((_width, _widthMode, room, mode) => ({
        width,
        height: mode === MeasureMode.AtMost ? Math.min(height, room) : height,
      }));
    } else {
      fill(box, childrenOf(node));
    }
    return box;
  }

  function fill(box, nodes) {
    for (const [index, node] of nodes.entries()) box.insertChild(createBox(node), index);
  }

  function place(node, box, parent) {
    const { left: x, top: y, width, height } = box.getComputedLayout();
    const frame = isWindow(node) ? { x: 0, y: 0, width, height } : { x, y, width, height };
    const isHidden = box.getDisplay() === Display.None;
    Object.assign(node.family, { node, parent, frame, isHidden });
    placed.push(node.family);
    if (!isHidden) placeAll(childrenOf(node), box, node.family);
  }

  function placeAll(nodes, box, parent) {
    for (const [index, node] of nodes.entries()) place(node, box.getChild(index), parent);
  }

  /** A view within a text stands on a line of it. */
  function placeAlone(node) {
    const box = createBox(node);
    box.calculateLayout(undefined, undefined, Direction.LTR);
    place(node, box);
    box.freeRecursive();
    return node.family.frame;
  }

  const screen = Yoga.Node.create(config);
  // A part of one of the application's own screens becomes as high as it likes.
  setStyles(screen, phone.isPart ? { width: phone.size.width } : phone.size);
  fill(screen, views);
  screen.calculateLayout(undefined, undefined, Direction.LTR);
  placeAll(views, screen);
  screen.freeRecursive();
  return placed;
}
