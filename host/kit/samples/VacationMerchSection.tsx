/*
 * Builds three merchandising sections and draws each on a sample page: a carousel with decorated
 * cards, a carousel whose countdown is over, and a list. They share four items and one carousel
 * base, which are spread and then overridden where a case differs. The keys of the record serve as
 * page labels and React keys, and their order gives each section its index.
 */
import type { VacationMerchandisingSection } from '@/merchandising/vacation/VacationMerchandisingSection';
import { VacationMerchSection } from '@/vacation/lists/sections/VacationMerchSection';
import { PageSample } from '../PageSample';
import { sampleTexts } from '../sampleTexts';

/**
 * In milliseconds, to match Date.now(). In that unit the timestamps of 1 used below fall at the
 * start of 1970, so they are long past.
 */
const HOUR = 3_600_000;

const fullContent =
  '<p>Between November and March the sea is rough in the west, and calm in the east.</p><p><b>Bring cash:</b> the smaller islands have no bank. Boats leave when they are full, the last one at four.</p>';

/**
 * The title doubles as the id, so titles must differ within a section. toItem('Islands', 'bay')
 * gets the id 'Islands' and the picture /host/pictures/bay.jpg.
 */
const toItem = (title: string, picture: string) => ({
  id: title,
  attributes: {
    title,
    subtitle: 'What to know before you go',
    image: `/host/pictures/${picture}.jpg`,
    fullContent: fullContent.repeat(6),
  },
});

/**
 * A function, so that the sample texts and the clock are read on each render; the open countdown
 * ends one hour after the latest call. Spreading is shallow, so an item that changes one attribute
 * must spread `attributes` again, or it would lose its image and content.
 */
const getSections = (): Record<string, VacationMerchandisingSection> => {
  const { line, paragraph } = sampleTexts();
  const [islands, volcanoes, markets, temples] = [
    toItem('Islands', 'bay'),
    toItem('Volcanoes', 'volcano'),
    toItem('Markets', 'lanterns'),
    toItem('Temples', 'temple'),
  ];
  // A section that gives its own `style` replaces this one whole. The expired carousel therefore
  // repeats the type and sets visibleItems and ratio anew, there with the string '3' where this
  // one has the number 2.2.
  const carousel = {
    sectionId: '1',
    sectionName: 'guides',
    title: 'Short guides',
    style: { type: 'MODAL_CAROUSEL', properties: { visibleItems: 2.2, ratio: '4:5' } },
  };
  return {
    'a row of cards': {
      ...carousel,
      link: 'quorvanta://explore',
      items: [
        {
          ...islands,
          attributes: { ...islands.attributes, cornerLabelText: 'New', ribbonText: 'Two days' },
        },
        {
          ...volcanoes,
          attributes: {
            ...volcanoes.attributes,
            countdownTimestamp: Date.now() + HOUR,
            countdownSubtitle: 'Free until',
          },
          style: { properties: { overlay: true, countdownBoxColor: '#FFDC00' } },
        },
        { ...markets, attributes: { ...markets.attributes, countdownTimestamp: 1 } },
        { ...temples, attributes: { ...temples.attributes, title: line, subtitle: paragraph } },
      ],
    },
    'one that has expired': {
      ...carousel,
      countdown: { endTimestamp: 1 },
      style: {
        type: 'MODAL_CAROUSEL',
        properties: { visibleItems: '3', ratio: '1:1', backgroundImage: '/host/pictures/bay.jpg' },
      },
      items: [islands, volcanoes, markets],
    },
    'a list': {
      sectionId: '2',
      sectionName: 'questions',
      title: 'Good to know',
      style: { type: 'MODAL_LIST' },
      items: [
        temples,
        { id: 'text', attributes: { title: paragraph, fullContent } },
        { id: 'line', attributes: { title: line, fullContent } },
      ],
    },
  };
};

/** None of the sample pages has a section of these types. */
export default function VacationMerchSectionSamples() {
  return Object.entries(getSections()).map(([label, section], index) => (
    <PageSample key={label} label={label}>
      <VacationMerchSection section={section} sectionIndex={index} />
    </PageSample>
  ));
}
