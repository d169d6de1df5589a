import type { Component, ComponentType, RefAttributes } from 'react';
import { findNodeHandle, type HostInstance, requireNativeComponent } from 'react-native';

/** What the reference of a native view holds. */
export type NativeViewInstance = HostInstance;

type NativeView<Props> = ComponentType<Props & RefAttributes<NativeViewInstance>>;

const views = new Map<string, unknown>();

/**
 * A view that the host draws, by its name among the host's views. React Native binds a name only once, however
 * many components use the view.
 *
 *     const VideoView = nativeView<VideoViewProps>('VideoPlayer');
 *
 * In a browser the page around draws it, as a custom element: "VideoPlayer" is `<video-player>`, gets the same
 * properties and reports `onVideoReady` with an event called "VideoReady". A view that the screens can draw by
 * themselves there has a `.web.tsx` twin instead.
 */
export function nativeView<Props extends object>(name: string): NativeView<Props> {
  const view = views.get(name) ?? requireNativeComponent<Props>(name);
  views.set(name, view);
  return view as NativeView<Props>;
}

/** The tag by which the host's modules know a view that is drawn. */
export const getViewTag = (view: NativeViewInstance | null): number | null =>
  view && findNodeHandle(view as unknown as Component);
