import { type ComponentType, createElement, type Ref } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface NativeViewProps {
  ref?: Ref<HTMLElement>;
  style?: StyleProp<ViewStyle>;
}

const views = new Map<string, ComponentType<NativeViewProps>>();

/** What a phone's host does with a view of its own, the page around does with an element that it defines. */
export function nativeView(name: string): ComponentType<NativeViewProps> {
  const view = views.get(name) ?? drawElement(toElementName(name));
  views.set(name, view);
  return view;
}

const toElementName = (name: string) => name.replace(/(?<=[a-z])(?=[A-Z])/g, '-').toLowerCase();

const drawElement =
  (name: string) =>
  ({ style, ...rest }: NativeViewProps) =>
    createElement(View, { style }, createElement(name, rest));

/** The page's modules get the element itself. */
export const getViewTag = (view: HTMLElement | null) => view;
