import { AccessibilityInfo, type View } from 'react-native';

/** Marks what a screen reader takes for one field, whatever is in it. */
export const fieldMark = { nativeID: 'field' };

type Element = Pick<View, 'id' | 'tagName' | 'children'>;

function findField(element: Element): Element | undefined {
  if (element.id === fieldMark.nativeID || element.tagName.includes('TextInput')) return element;
  for (const child of element.children) {
    const field = findField(child);
    if (field) return field;
  }
  return undefined;
}

/** Moves a screen reader to the field in a box, which itself says nothing. No keyboard opens. */
export function focusField(box: View): void {
  AccessibilityInfo.sendAccessibilityEvent((findField(box) ?? box) as View, 'focus');
}
