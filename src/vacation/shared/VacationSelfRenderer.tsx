import { MerchandisingFeed, type MerchandisingFeedProps } from '@/merchandising/MerchandisingFeed';

interface VacationSelfRendererProps {
  api?: {
    spec?: Pick<MerchandisingFeedProps, 'storefront' | 'pageName' | 'pagination' | 'sectionId'> &
      MerchandisingFeedProps['params'];
  };
}

/** The offers that a page's description names. They are loaded here, with all that the node says of them. */
export function VacationSelfRenderer({ api: { spec } = {} }: VacationSelfRendererProps) {
  if (!spec) return null;
  const { storefront, pageName, pagination, sectionId } = spec;
  return (
    <MerchandisingFeed
      storefront={storefront}
      pageName={pageName}
      pagination={pagination}
      sectionId={sectionId}
      params={spec}
    />
  );
}
