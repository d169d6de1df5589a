import { copyStatics } from '@/platform/copyStatics';
import type { ScreenComponent } from '@/shared/navigation/types';
import { ContextualMenuDialog } from './ContextualMenuDialog';
import type { ContextualMenuEntry } from './contextualMenuActions';

export const withContextualMenuDialog =
  (initialConfig?: ContextualMenuEntry[] | null) =>
  <Screen extends ScreenComponent>(Component: Screen): Screen => {
    const Inner: ScreenComponent = Component;
    const ScreenWithMenu = (props: object) => (
      <ContextualMenuDialog initialConfig={initialConfig}>
        <Inner {...props} />
      </ContextualMenuDialog>
    );
    return copyStatics(ScreenWithMenu, Component) as unknown as Screen;
  };
