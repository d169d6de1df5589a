import type { NodeComponent } from '@/platform/viewDescription/types';
import { SelfRenderPlaceholder } from './SelfRenderPlaceholder';

export interface SelfRenderContainerProps {
  /** Draws the content. */
  selfRenderer?: NodeComponent;
  /** How high the content is about to be. */
  defaultHeight?: number;
  /** The name by which the self renderer knows what to draw. */
  renderer?: string;
  data?: Record<string, unknown>;
  isLoading?: boolean;
  isError?: boolean;
  [property: string]: unknown;
}

/** Shows a placeholder until the content of a node is there, and then has it drawn. */
export function SelfRenderContainer({
  selfRenderer: SelfRenderer,
  defaultHeight = 218,
  data,
  isLoading = false,
  isError = false,
  ...rest
}: SelfRenderContainerProps) {
  if (isLoading) return <SelfRenderPlaceholder height={defaultHeight} />;
  if (!SelfRenderer) return null;
  return <SelfRenderer {...rest} isFetchError={isError} data={data} />;
}
