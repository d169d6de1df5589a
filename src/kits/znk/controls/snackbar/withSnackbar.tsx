import {
  type ComponentType,
  createContext,
  createElement,
  memo,
  type PropsWithChildren,
  useCallback,
  useContext,
  useMemo,
  useState,
} from 'react';
import { copyStatics } from '@/platform/copyStatics';
import type { SnackbarHandle } from './createSnackbarPresenter';
import { ZNKSnackbarContainer } from './ZNKSnackbarContainer';

export interface WithSnackbarProps {
  /** Absent until the container is there. */
  snackbar?: SnackbarHandle;
}

export const SnackbarContext = createContext<WithSnackbarProps | undefined>(undefined);

export const SnackbarProvider = memo(function SnackbarProvider({ children }: PropsWithChildren) {
  const [snackbar, setSnackbar] = useState<SnackbarHandle>();
  const keepFirst = useCallback((handle: SnackbarHandle | null) => {
    if (handle) setSnackbar((known) => known ?? handle);
  }, []);
  const value = useMemo(() => ({ snackbar }), [snackbar]);
  return (
    <SnackbarContext value={value}>
      {children}
      <ZNKSnackbarContainer ref={keepFirst} />
    </SnackbarContext>
  );
});

/** Gives a component a snackbar container of its own. */
export function withSnackbar<Props extends object, Statics extends object>(
  Component: ComponentType<Props & WithSnackbarProps> & Statics,
) {
  const Connected = (props: Props) =>
    createElement<Props & WithSnackbarProps>(Component, {
      ...useContext(SnackbarContext),
      ...props,
    });
  const WithSnackbar = (props: Props) => (
    <SnackbarProvider>
      <Connected {...props} />
    </SnackbarProvider>
  );
  return copyStatics(WithSnackbar, Component as Statics);
}
