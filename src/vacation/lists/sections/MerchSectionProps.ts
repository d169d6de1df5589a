import type {
  VacationMerchandisingItem,
  VacationMerchandisingSection,
} from '@/merchandising/vacation/VacationMerchandisingSection';

/** Where in its list a pressed item stands. */
export interface MerchItemTrackingParams {
  subSection: string;
  /** From 1. */
  subSectionPosition: number;
  aggregatedItemsVolume: number;
  sectionId?: string;
  sectionTitle?: string;
  /** Of the item in its section, from 0. */
  position: number;
}

export interface MerchSectionProps {
  sectionData: VacationMerchandisingSection;
  /** Of the section in its list, from 0. */
  sectionIndex: number;
  onItemPress?: (
    section: VacationMerchandisingSection,
    item: VacationMerchandisingItem,
    position: number,
    trackingParams: MerchItemTrackingParams,
  ) => void;
  onSectionTitlePress?: (
    section: VacationMerchandisingSection,
    link: string,
    sectionIndex?: number,
  ) => void;
}
