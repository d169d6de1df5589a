import { MerchandisingFeed, type MerchandisingFeedProps } from '@/merchandising/MerchandisingFeed';
import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';

interface SelfRenderedFeedProps
  extends Pick<MerchandisingFeedProps, 'customMerchandisingTracking'> {
  api?: { spec?: Omit<MerchandisingFeedProps, 'data' | 'customMerchandisingTracking'> };
  /** A page, or one section of it where the node names one. */
  data?: { sections?: MerchandisingSection[] } & MerchandisingSection;
  isFetchError?: boolean;
}

/** The merchandising page, or its one section, that a node fetched. */
export function SelfRenderedFeed({
  api,
  data,
  isFetchError,
  customMerchandisingTracking,
}: SelfRenderedFeedProps) {
  const { storefront, pageName, sectionId, pagination } = api?.spec ?? {};
  if (isFetchError || !data || !(data.sections || sectionId)) return null;
  const page = sectionId ? { sections: data.items?.length ? [data] : [] } : data;
  return (
    <MerchandisingFeed
      data={page}
      storefront={storefront}
      pageName={pageName}
      sectionId={sectionId}
      pagination={pagination}
      customMerchandisingTracking={customMerchandisingTracking}
    />
  );
}
