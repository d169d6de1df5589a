import type { ComponentType } from 'react';
import { type ResizableProps, useResizedSource } from '@/platform/useResizedSource';

/** Lets an image component load a copy of a remote picture that fits the space it is drawn in. */
export function resizeImage<Props extends Omit<ResizableProps, 'resizeUri'>>(
  Component: ComponentType<Props>,
) {
  return function ResizingImage({
    resizeUri,
    ...props
  }: Props & Pick<ResizableProps, 'resizeUri'>) {
    const own = props as unknown as Props;
    return <Component {...own} {...useResizedSource({ ...own, resizeUri })} />;
  };
}
