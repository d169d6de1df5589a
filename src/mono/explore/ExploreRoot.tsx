import { QueryClientProvider } from '@tanstack/react-query';
import { type ComponentProps, useState } from 'react';
import { EmbeddedRoot } from '@/shared/embedded/EmbeddedRoot';
import { createQueryClient } from '@/shared/queries/queryClient';

/** Stands around what explore draws inside a screen of the host: an `EmbeddedRoot` whose lists can load. */
export function ExploreRoot(props: ComponentProps<typeof EmbeddedRoot>) {
  const [queryClient] = useState(createQueryClient);
  return (
    <QueryClientProvider client={queryClient}>
      <EmbeddedRoot {...props} />
    </QueryClientProvider>
  );
}
