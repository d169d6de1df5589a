import { type ComponentType, createContext, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { copyStatics } from '@/platform/copyStatics';
import type { ServiceError } from '@/shared/services/ServiceError';

// biome-ignore lint/suspicious/noExplicitAny: loading, error and message entries read different properties.
type PageStateEntry = ComponentType<any>;

/** The views that a page can show, by namespace and key: "page.loading" names `config.page.loading`. */
export type PageStateConfig = Record<string, Record<string, PageStateEntry>>;

interface StateView {
  path: string;
  /** What a view of a failed operation is given. */
  failure?: { error?: ServiceError; retry: () => void };
}

interface PageStage {
  /** Shows a view over the page; the result takes it back. */
  show(view: StateView): () => void;
  reset(): void;
}

export const PageStageContext = createContext<PageStage>({ show: () => () => {}, reset() {} });

/** Lets the screens inside a component show the views of a configuration over it. */
export function createPageStateProvider(config: PageStateConfig) {
  return function withProvider<Props extends object>(Page: ComponentType<Props>) {
    function PageStateProvider(props: Props) {
      return (
        <PageStageView config={config}>
          <Page {...props} />
        </PageStageView>
      );
    }
    return copyStatics(PageStateProvider, Page);
  };
}

interface PageStageViewProps {
  config: PageStateConfig;
  children: ReactNode;
}

function PageStageView({ config, children }: PageStageViewProps) {
  const [views, setViews] = useState<StateView[]>([]);
  const [stage] = useState<PageStage>(() => ({
    show(view) {
      setViews((shown) => [...shown, view]);
      return () => setViews((shown) => shown.filter((other) => other !== view));
    },
    reset: () => setViews([]),
  }));
  const view = views.at(-1);
  const Entry = view && entryAt(config, view.path);
  return (
    <PageStageContext value={stage}>
      <View style={styles.stage}>
        {children}
        {Entry && <Entry {...view.failure} />}
      </View>
    </PageStageContext>
  );
}

function entryAt(config: PageStateConfig, path: string): PageStateEntry | undefined {
  const [namespace, key] = path.split('.');
  return config[namespace]?.[key];
}

const styles = StyleSheet.create({ stage: { flex: 1 } });
