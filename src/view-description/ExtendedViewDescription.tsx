import { copyStatics } from '@/platform/copyStatics';
import type { ViewDescriptionProps } from '@/platform/viewDescription/types';
import AppViewDescription from './AppViewDescription';
import { CustomSelfRenderer } from './selfRender/CustomSelfRenderer';

const WithSelfRenderer = (props: ViewDescriptionProps) => (
  <AppViewDescription {...props} selfRenderer={CustomSelfRenderer} />
);

/** A view description whose nodes may fetch their own content. */
export const ExtendedViewDescription = copyStatics(WithSelfRenderer, AppViewDescription);
