import { createQueryClient } from '@/shared/queries/queryClient';

/** What the backend told of promotions serves every view of them while the app runs. */
export const promoQueryClient = createQueryClient();
