import type { MerchandisingSection } from '@/merchandising/MerchandisingSection';
import { films } from './carousels';

/** The streams that run just now. They stand on a dark page. */
export const liveSections = (): MerchandisingSection[] => {
  const section = films();
  return [
    {
      ...section,
      sectionId: 'live',
      sectionName: 'Live',
      title: 'Live Now',
      style: { ...section.style, titleColor: '#FFFFFF' },
    },
  ];
};
