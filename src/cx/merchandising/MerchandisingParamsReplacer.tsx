import type { ReactNode } from 'react';
import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import type { TokenValues } from './replaceTokens';
import { useMerchandisingFetcher } from './useMerchandisingFetcher';

export interface ReplacedMerchandising {
  isEnabled?: boolean;
  /** For `NativeMerchandisingView`; nothing while the block is switched off. */
  props: {
    storefront?: string;
    pageName?: string;
    data?: { sections: MerchandisingSection[] };
  } | null;
  /** There is nothing to show, and won't be. */
  hasFailed?: true;
}

interface MerchandisingParamsReplacerProps {
  storefront?: string;
  pageName?: string;
  /** What stands in the sections' texts for "$" and a name. */
  params?: TokenValues;
  isEnabled?: boolean;
  sectionsPerPage?: number;
  /** Nobody may see the texts before their values are in. */
  forceReplaceParams?: boolean;
  children: (merchandising: ReplacedMerchandising) => ReactNode;
}

/** Hands a merchandising page to its children with what only the app knows in its texts. */
export const MerchandisingParamsReplacer = (props: MerchandisingParamsReplacerProps) =>
  props.isEnabled ? (
    <MerchandisingCustomParamsWrapper {...props} />
  ) : (
    props.children({ isEnabled: props.isEnabled, props: null })
  );

const NO_SECTIONS: MerchandisingSection[] = [];
const NO_PARAMS: TokenValues = {};

/** Asks for the sections once, when it is first drawn. */
export function MerchandisingCustomParamsWrapper({
  storefront,
  pageName,
  params = NO_PARAMS,
  isEnabled,
  page = 1,
  sectionsPerPage = 1,
  forceReplaceParams = false,
  children,
}: MerchandisingParamsReplacerProps & { page?: number }) {
  const { state, replacedParamsSections: sections } = useMerchandisingFetcher({
    storefront,
    pageName,
    params,
    page,
    sectionsPerPage,
    initialSections: NO_SECTIONS,
  });
  const hasData = forceReplaceParams || sections.length > 0;
  return children({
    isEnabled,
    props: { storefront, pageName, ...(hasData && { data: { sections } }) },
    ...(state === 'error' && { hasFailed: true }),
  });
}
