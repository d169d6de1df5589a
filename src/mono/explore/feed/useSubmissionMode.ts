import { useQuery } from '@tanstack/react-query';
import { featureControlService } from '@/shared/featureControl/featureControlService';
import { readFeatureGroup } from '@/shared/featureControl/readFeatureGroup';

/** One kind of post that travellers can make. */
export interface SubmissionEntryPoint {
  /** Its name in the tracking. */
  type: string;
  /** A text, and not the key of one. */
  label: string;
  image?: string;
  deeplink?: string;
}

/** A press opens one link, or offers the kinds of posts to choose from. */
type SubmissionMode =
  | { link: string; image?: string; entryPoints?: undefined }
  | { link?: undefined; image?: undefined; entryPoints: SubmissionEntryPoint[] };

/** What the button for new posts does. There is none until that is known, or where remote settings don't want it. */
export function useSubmissionMode() {
  const { data } = useQuery({
    queryKey: ['explore-submission-mode'],
    queryFn: readSubmissionMode,
    retry: false,
  });
  return data ?? undefined;
}

async function readSubmissionMode(): Promise<SubmissionMode | null> {
  const feature = await featureControlService.getFeature('explore-submission-button');
  const { entryPoints: names, image, 'use-deeplink-redirection': link } = feature?.properties ?? {};
  if (!feature?.enabled || !Array.isArray(names) || names.length === 0) return null;
  if (link) return { link: String(link), image: image ? String(image) : undefined };
  const entryPoints = await readFeatureGroup<SubmissionEntryPoint>(names);
  return entryPoints.length > 0 ? { entryPoints } : null;
}
