import { createContext, type PropsWithChildren, useContext } from 'react';

const InitialPropertiesContext = createContext<object>({});

/** Lets every screen of a root read the properties with which the host opened it. */
export function InitialPropertiesProvider({
  initialProps,
  children,
}: PropsWithChildren<{ initialProps: object }>) {
  return <InitialPropertiesContext value={initialProps}>{children}</InitialPropertiesContext>;
}

export const useInitialProperties = <Properties extends object>() =>
  useContext(InitialPropertiesContext) as Partial<Properties>;
