import { contentService } from '@/shared/services/clients/contentService';
import { requestTo } from '@/shared/services/requestTo';

export const promoRequest = requestTo(contentService);
