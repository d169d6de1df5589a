import { useState } from 'react';
import type { VacationMerchandisingItem } from '@/merchandising/vacation/VacationMerchandisingSection';
import type { MerchItemTrackingParams, MerchSectionProps } from './MerchSectionProps';
import { VacationMerchItemModal } from './VacationMerchItemModal';

function describe(
  { sectionData, sectionIndex }: MerchSectionProps,
  position: number,
): MerchItemTrackingParams {
  const { sectionId, sectionName, title, style, items = [] } = sectionData;
  return {
    subSection: `${style?.type},${sectionId}|${sectionName}`,
    subSectionPosition: sectionIndex + 1,
    aggregatedItemsVolume: items.length,
    sectionId,
    sectionTitle: title,
    position,
  };
}

/** Opens the pressed item of a section over the page, and tells the list of it. The section draws the `modal`. */
export function useItemModal(section: MerchSectionProps) {
  const [item, setItem] = useState<VacationMerchandisingItem>();
  const [isOpen, setIsOpen] = useState(false);

  const openItem = (pressed: VacationMerchandisingItem, position: number) => {
    // The second tap of a double tap.
    if (isOpen) return;
    const { sectionData, onItemPress } = section;
    onItemPress?.(sectionData, pressed, position, describe(section, position));
    setItem(pressed);
    setIsOpen(true);
  };

  const { title, image, fullContent } = item?.attributes ?? {};
  const modal = (
    <VacationMerchItemModal
      title={title}
      image={image}
      fullContent={fullContent}
      visible={isOpen}
      onDismiss={() => setIsOpen(false)}
    />
  );
  return { openItem, modal };
}
