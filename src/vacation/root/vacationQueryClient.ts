import { createQueryClient } from '@/shared/queries/queryClient';

/** What the backend told of places serves every root of vacation while the app runs. */
export const vacationQueryClient = createQueryClient();
