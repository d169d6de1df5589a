/*
 * Answers with the heading, text and pictures of a theme, looked up by its key in a fixed table.
 */
import { sample } from '@host/sample';
import type { RegionThemeResponse } from '@/vacation/lists/theme/fetchRegionTheme';

interface GetTheme {
  data: { geoLocationId: string };
  answer: RegionThemeResponse;
}

/**
 * The keys are what a request sends as geoLocationId. One theme has pictures and a video, the
 * other has no assetUrls at all, so a reader has to cope without them.
 */
const themes: Record<string, RegionThemeResponse> = {
  beach: {
    assetUrls: [
      { assetType: 'IMAGE', url: '/host/pictures/beach.jpg', caption: 'Seminyak, Bali' },
      { assetType: 'VIDEO', url: 'bay' },
      { assetType: 'IMAGE', url: '/host/pictures/bay.jpg', caption: 'Ha Long Bay' },
    ],
    title: 'Beaches of Asia',
    subTitle: 'Where the water is warm all year',
    description:
      'White sand on Phuket, black sand below the volcanoes of Bali, and islands that only a boat reaches. <b>From May to September</b> the sea is calm in the south and rough in the north; from November on it is the other way round. Whoever wants to dive looks for the months between, when the water is clear and the boats are half empty.',
  },
  hiking: {
    title: 'Hiking',
    subTitle: 'Volcanoes, rice and fog',
    description: 'Start before sunrise, and take twice as much water as you think.',
  },
};

/**
 * An unknown theme gets an empty record, not an error.
 */
export default sample<GetTheme>(({ data }) => themes[data.geoLocationId] ?? {});
