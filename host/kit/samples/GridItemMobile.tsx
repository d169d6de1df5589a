/*
 * Lays out merchandising cards in a wrapping row to show how their attributes and style properties
 * change the look. Each entry pairs a label with an item built from a sample hotel plus overrides;
 * the first group goes to the grid card and the second to the call-to-action card. All items are
 * built once, when the module loads, and the component just loops over them.
 */
import { StyleSheet, View } from 'react-native';
import { CTACardMobile } from '@/merchandising/widgets/CTACardMobile';
import { GridItemMobile } from '@/merchandising/widgets/GridItemMobile';
import { hotelItem, hotels, inSeconds } from '../../merchandising/offers';
import { Sample } from '../Sample';

/**
 * The first four hotels go to the grid cards, the last two to the call-to-action cards.
 */
const [terraces, fuji, temple, bay, lanterns, city] = hotels(6);

const rating = { type: 'TRIP_ADVISOR', max: 5, value: '4.5', count: 1204 };

/**
 * The keys double as sample label and React key, and entries come out in the order written. Since
 * this object is built at import, inSeconds(10) is called just once: a later render or remount
 * gets the same countdownTimestamp and doesn't start ten new seconds.
 */
const cards = {
  'labels and progress': hotelItem(terraces, {
    attributes: {
      cornerLabelText: 'Save 30%',
      ribbonText: 'Only 2 left',
      progressBar: { value: 70, label: '70% sold' },
    },
    style: {
      properties: {
        overlay: true,
        progressBarStyle: { progressBgColor: '#FFFFFF66', completedBgColor: '#FF5E1F' },
      },
    },
  }),
  'a video': hotelItem(fuji, {
    linkType: 'VIDEO',
    link: 'https://youtu.be/temple',
    style: { properties: { overlay: true, titleType: 'TYPE_2' } },
  }),
  'texts below': hotelItem(temple, {
    attributes: {
      descriptionObject: {
        title: temple.hotel,
        primaryRating: rating,
        firstLine: 'Rp 890.000',
        secondLine: temple.price,
        thirdLine: null,
        highlightedText: 'Breakfast for two',
      },
    },
    style: {
      properties: {
        textPlacement: 'OUTSIDE',
        outsideContentBackground: 'WHITE',
        descriptionObjectStyle: {
          firstLineStyle: { decoration: 'strike', color: '#687176' },
          secondLineStyle: { variant: 'title3', color: '#DF440F', transform: 'partially_hidden' },
          highlightedTextBackgroundColor: '#E8FEF5',
          highlightedTextStyle: { variant: 'uiTiny' },
        },
      },
    },
  }),
  'over in ten seconds': hotelItem(bay, {
    attributes: { countdownTimestamp: inSeconds(10), countdownSubtitle: 'Ends in' },
    style: { properties: { textPlacement: 'OUTSIDE' } },
  }),
};

/**
 * Two extremes of the same card: one with ratings, price, button text and corner label, the other
 * with a ribbon as its sole override.
 */
const products = {
  'a product': hotelItem(lanterns, {
    attributes: {
      itemRating: '4.9',
      quorvantaRating: 8.7,
      thirdPartyRating: { value: 4.5 },
      additionalText: lanterns.price,
      ctaText: 'Book',
      cornerLabelText: 'New',
    },
  }),
  'without a price': hotelItem(city, { attributes: { ribbonText: 'Members only' } }),
};

export default function GridItemMobileSamples() {
  return (
    <View style={styles.cards}>
      {Object.entries(cards).map(([label, item]) => (
        <Sample key={label} label={label}>
          <GridItemMobile item={item} width={165} ratio="4:3" />
        </Sample>
      ))}
      {Object.entries(products).map(([label, item]) => (
        <Sample key={label} label={label}>
          <CTACardMobile item={item} width={165} />
        </Sample>
      ))}
    </View>
  );
}

/**
 * Wrapping lets the fixed 165-wide cards fill as many columns as the window has room for.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
});
