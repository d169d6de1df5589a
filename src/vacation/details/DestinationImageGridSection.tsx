/*
 * Shows photos of a place in two columns, between a title and a button. A press on a photo and one
 * on the button both go through openGallery, which navigates with the id and name of the place; a
 * photo adds its own address. Afterwards the caller is told through a callback for each kind of
 * press, so it can record them apart.
 */
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { ZNKButton, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { NavigationProps } from '@/shared/navigation/navigationCompat';
import { createDestinationImageGalleryNavigationObject } from '@/vacation/root/vacationNavigation';
import { VACATION_PRODUCT_NAME } from '@/vacation/shared/vacationConstants';
import { DestinationImageThumbnail } from './DestinationImageThumbnail';
import type { CuratedPhoto } from './detailsRequests';
import { TwoColumnGrid } from './TwoColumnGrid';

interface DestinationImageGridSectionProps extends NavigationProps {
  geoId: string | number;
  /**
   * Stands in the title, names the gallery, and is the label of a photo that has neither caption
   * nor author.
   */
  geoName: string;
  /**
   * None and an empty list are alike: the whole section is left out, with its title and button.
   */
  images?: CuratedPhoto[];
  /** Told of a photo that was pressed. */
  onNavigateToGallery: (photo: CuratedPhoto, index: number) => void;
  /** Told of a press on the button below the photos. */
  onCtaPressed: () => void;
}

/** A choice of photos of a place. All ways lead to its gallery. */
export function DestinationImageGridSection({
  navigation,
  geoId,
  geoName,
  images = [],
  onNavigateToGallery,
  onCtaPressed,
}: DestinationImageGridSectionProps) {
  if (images.length === 0) return null;

  // Without an address imageUrl stays undefined, and the gallery gets no photo to begin at.
  const openGallery = (imageUrl?: string) =>
    navigation.navigate({
      ...createDestinationImageGalleryNavigationObject({
        id: geoId,
        title: geoName,
        imageUrl,
        hideCta: true,
        source: VACATION_PRODUCT_NAME,
      }),
    });
  // The ratio counts the padding of a cell too: one that is 150 wide is 180 high. The wrapper's
  // flex makes the thumbnail fill that height.
  return (
    <View style={styles.section}>
      <ZNKText variant="title-2" accessibilityRole="header" numberOfLines={1}>
        {getText('vacation_mirabo_image_grid_title', { geoName })}
      </ZNKText>
      <TwoColumnGrid aspectRatio={5 / 6}>
        {images.map((photo, index) => (
          <ZNKTouchableWrapper
            // biome-ignore lint/suspicious/noArrayIndexKey: a photo may come twice
            key={index}
            accessibilityLabel={photo.caption || photo.photoBy || geoName}
            style={styles.cell}
            onPress={() => {
              openGallery(photo.imageUrl);
              onNavigateToGallery(photo, index);
            }}
          >
            <DestinationImageThumbnail {...photo} />
          </ZNKTouchableWrapper>
        ))}
      </TwoColumnGrid>
      <View style={styles.button}>
        <ZNKButton
          variant={ZNKButton.VARIANT.TEXT}
          size={ZNKButton.SIZE.SMALL}
          text={getText('vacation_mirabo_image_grid_cta_button_text')}
          IconEnd={BlueChevron}
          onPress={() => {
            // Called with no argument on purpose of the parameter: handed over as onPress itself,
            // openGallery could take what a press passes along for an address.
            openGallery();
            onCtaPressed();
          }}
        />
      </View>
    </View>
  );
}

const { color, spacing } = appResources;
/**
 * It stands outside the section so that it stays the same component from one render to the next;
 * made anew inside, it would be mounted again each time.
 */
const BlueChevron = () => (
  <ChevronRightIcon width={16} height={16} accentColor={color.uiBluePrimary} />
);
const styles = StyleSheet.create({
  section: { gap: spacing.s, paddingHorizontal: spacing.m },
  cell: { flex: 1 },
  button: { alignItems: 'flex-start' },
});
