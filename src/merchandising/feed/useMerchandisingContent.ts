import { useEffect, useState } from 'react';
import { type MerchandisingContentOptions, MerchandisingLoader } from './MerchandisingLoader';

/**
 * Loads a merchandising page, and further items of its sections when their widgets ask for them:
 *
 *     const [{ state, sections }, reload, loadNextItem, loadItemsWithFilter] = useMerchandisingContent({ … });
 *
 * It keeps to the page that it was given first. Another one needs a component with another `key`.
 */
export function useMerchandisingContent(options: MerchandisingContentOptions) {
  const [loader] = useState(() => new MerchandisingLoader(options, (change) => setContent(change)));
  const [content, setContent] = useState(loader.start);
  useEffect(() => loader.begin(), [loader]);
  return [content, loader.reload, loader.loadNextItem, loader.loadItemsWithFilter] as const;
}
