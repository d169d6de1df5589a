import { createComponentMap } from '@/platform/viewDescription/createComponentMap';

/** What a node can have drawn with the content that it fetched, by the name in its `renderer`. */
const renderers = createComponentMap({
  FeedViewDescription: () => require('./SelfRenderedFeed').SelfRenderedFeed,
  LocalNotificationComponent: () =>
    require('./LocalNotificationComponent').LocalNotificationComponent,
  StateComponent: () => require('./StateComponent').StateComponent,
});

export const isSelfRenderer = (name: unknown): name is keyof typeof renderers =>
  typeof name === 'string' && Object.hasOwn(renderers, name);

interface CustomSelfRendererProps {
  renderer?: string;
  [property: string]: unknown;
}

/** The self renderer of the application. */
export function CustomSelfRenderer(props: CustomSelfRendererProps) {
  const { renderer } = props;
  if (!isSelfRenderer(renderer)) return null;
  const Renderer = renderers[renderer];
  return <Renderer {...props} />;
}
