import type { ReactElement } from 'react';
import type { MerchSectionProps } from './MerchSectionProps';
import { ModalCarousel } from './ModalCarousel';
import { ModalList } from './ModalList';

export const TYPE_MERCHANDISING_SECTION_MODAL_CAROUSEL = 'MODAL_CAROUSEL';
export const TYPE_MERCHANDISING_SECTION_MODAL_LIST = 'MODAL_LIST';

/** Draws a section of vacation by its `style.type`. A type that isn't here has no look. */
export const vacationMerchSectionMap: Record<
  string,
  ((section: MerchSectionProps) => ReactElement) | undefined
> = {
  [TYPE_MERCHANDISING_SECTION_MODAL_CAROUSEL]: (section) => <ModalCarousel {...section} />,
  [TYPE_MERCHANDISING_SECTION_MODAL_LIST]: (section) => <ModalList {...section} />,
};
