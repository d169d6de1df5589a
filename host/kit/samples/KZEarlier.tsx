/*
 * Draws components of two editions of the kit side by side, so that differences can be seen. The
 * samples take the kit as a prop and draw from it, which lets one piece of markup serve both
 * editions. The page's theme is read once and given to the theme context of whichever kit is being
 * drawn.
 */
import { type ComponentType, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import * as newer from '@/kits/kz';
import * as earlier from '@/kits/kz-earlier';
import { getLanguage } from '@/localisation/i18nFacade';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The earlier edition sets the type, so the samples are checked against its props and not against
 * the newer ones.
 */
type Kit = typeof earlier;

interface Given {
  kit: Kit;
  texts: ReturnType<typeof sampleTexts>;
}

const doNothing = () => {};
const PRICE = 'IDR 1,111,111';
/**
 * Month 7 is August in a Date, and the tables below call the same month 8.
 */
const today = new Date(2026, 7, 12);
const holidays = { 2026: { 8: { 17: ['Hari Kemerdekaan'] } } };
const days = {
  2026: { 8: { 14: { bottom: { item: '90K' } }, 15: { bottom: { loading: true } } } },
};

/**
 * Two states feed four components: a press on the checkbox or the radio button shows on the other,
 * and the tabs and the bottom bar move together. Each edition mounts its own copy, so nothing
 * crosses between columns.
 */
function Choices({ kit, texts: { word, title, line } }: Given) {
  const [isOn, setIsOn] = useState(true);
  const [active, setActive] = useState(0);
  // The labels count from 1 and serve the button group as values, so its initial value, ending in
  // 1, is the item at index 0.
  const items = [SearchIcon, CalendarIcon].map((Icon, index) => ({
    key: `${index}`,
    label: `${word} ${index + 1}`,
    Icon,
  }));
  const choice = { label: title, description: line, value: isOn, onChange: setIsOn };
  const tabs = { items, activeTabIndex: active, onChange: setActive };
  return (
    <>
      <kit.KZCheckbox {...choice} />
      <kit.KZRadioButton {...choice} />
      <kit.KZTabs {...tabs} />
      <kit.KZBottomBar {...tabs} />
      <kit.KZButtonGroup
        items={items.map(({ label, Icon }) => ({ value: label, label, TrailingIcon: Icon }))}
        initialValues={[`${word} 1`]}
        onChange={doNothing}
      />
    </>
  );
}

function Banner({ kit, texts: { word, title, paragraph } }: Given) {
  // The manager is called directly, not through props. The button sits inside the provider, so the
  // provider is mounted before a press can come.
  const show = () =>
    kit.KZNotificationBannerManager.show({ title, message: paragraph, ctaButtonTitle: word });
  return (
    <kit.KZNotificationBannerProvider style={styles.page}>
      <kit.KZButton label={title} onPress={show} />
    </kit.KZNotificationBannerProvider>
  );
}

/** What both editions draw, by what the sample is about. */
const samples: Record<string, ComponentType<Given>> = {
  'texts and badges': ({ kit, texts: { word, title } }) => (
    <>
      <kit.KZText variant="titleSmall">{title}</kit.KZText>
      <kit.KZText variant="uiLargeEm">{PRICE}</kit.KZText>
      <kit.KZBadgeTag type="NEW" label={word} />
      <kit.KZBadgeTag type="BLUE" label={word} LeadingIcon={ClockIcon} />
      <View style={{ alignSelf: 'flex-start' }}>
        <kit.KZBadgeCornerRibbon type="YELLOW" position="TOP_LEFT" label={word} />
      </View>
    </>
  ),
  buttons: ({ kit, texts: { word, title, line } }) => (
    <>
      <kit.KZButton label={word} TrailingIcon={SearchIcon} onPress={doNothing} />
      <kit.KZButton label={title} role="SECONDARY" loading onPress={doNothing} />
      <kit.KZButton label={line} role="PAY" size="LARGE" stretchable onPress={doNothing} />
      <kit.KZButtonIcon Icon={SearchIcon} accessibilityLabel={word} onPress={doNothing} />
      <kit.KZDotLoader />
    </>
  ),
  choices: Choices,
  // The first card holds the newer text in both columns, so the earlier card is also seen around a
  // newer child; the second holds text of its own kit.
  cards: ({ kit, texts: { word, title, paragraph } }) => (
    <>
      <kit.KZCard elevation="BOX">
        <newer.KZText>{title}</newer.KZText>
      </kit.KZCard>
      <kit.KZCard elevation="FLOAT" layout="SPACIOUS">
        <kit.KZText>{title}</kit.KZText>
      </kit.KZCard>
      <kit.KZCallout
        type="GREY"
        title={title}
        message={paragraph}
        ctaButtonTitle={word}
        showCloseButton
      />
      <kit.KZDivider />
    </>
  ),
  'fields and pictures': ({ kit, texts: { word, title } }) => (
    <>
      <kit.KZInputField label={title} placeholder={word} LeadingIcon={SearchIcon} />
      <kit.KZInputField
        label={title}
        value={word}
        error={title}
        buttonInsetProps={{ label: word, onPress: doNothing }}
      />
      <kit.KZImageContainer
        src="/host/pictures/temple.jpg"
        alt={title}
        aspectRatio="3:2"
        width={150}
        overlay
      />
      <kit.KZImageContainer src="/no-picture" aspectRatio="AVATAR" />
    </>
  ),
  // The first circular progress is given no percentage, the second stands at 40.
  bars: ({ kit, texts: { word, title } }) => (
    <>
      <kit.KZNavigationBar
        title={title}
        subtitle={word}
        onBackActionPress={doNothing}
        showDivider
      />
      <kit.KZToolbar label={word} Icon={SearchIcon} isActive />
      <kit.KZSkeletonLoader height={40} />
      <View style={styles.row}>
        <kit.KZNewIndicator />
        <kit.KZCircularProgress />
        <kit.KZCircularProgress determinate currentProgress={40} showProgressNumber />
      </View>
    </>
  ),
};

function Calendar({ kit }: Given) {
  // Providers and calendar come from one kit, so each calendar is fed by the providers of its own
  // edition.
  const { TodayProvider, HolidayConfigProvider, DateConfigProvider, KZCalendar } = kit;
  return (
    <TodayProvider value={today}>
      <HolidayConfigProvider value={holidays}>
        <DateConfigProvider value={days}>
          <KZCalendar date={[today]} onChange={doNothing} width={328} locale={getLanguage()} />
        </DateConfigProvider>
      </HolidayConfigProvider>
    </TodayProvider>
  );
}

/**
 * The order matters: the banner takes the first entry as the earlier edition. The cast through
 * unknown silences any mismatch of types, so a prop that the newer kit lacks or names differently
 * goes unnoticed until it is drawn.
 */
const editions = Object.entries({ earlier, newer: newer as unknown as Kit });

/** Each component of the earlier edition with its newer twin, in the theme that the page has. */
export default function KZEarlierSamples() {
  const texts = sampleTexts();
  const theme = useContext(newer.KZThemeContext);
  // A plain function, not a component: made anew at each render, a component would lose the state
  // of its samples every time.
  const draw = (Content: ComponentType<Given>, drawn = editions) =>
    drawn.map(([name, kit]) => (
      <kit.KZThemeContext key={name} value={theme}>
        <View style={styles.edition}>
          <Content kit={kit} texts={texts} />
        </View>
      </kit.KZThemeContext>
    ));
  return (
    <>
      {Object.entries(samples).map(([label, Content]) => (
        <Sample key={label} label={`${label}: earlier and newer`}>
          <View style={styles.row}>{draw(Content)}</View>
        </Sample>
      ))}
      {/* A page has one provider of each edition, and the newer one's stands in its own sample. */}
      <Sample label="a banner: earlier">{draw(Banner, editions.slice(0, 1))}</Sample>
      <Sample label="a calendar: earlier and newer">{draw(Calendar)}</Sample>
    </>
  );
}

/**
 * In a row the editions share the width evenly: of 328, less the gap of 16, each gets 156.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  edition: { flex: 1, gap: 12 },
  /** As wide as the screen, and high enough for a banner. */
  page: { minHeight: 200, marginHorizontal: -16, paddingHorizontal: 16 },
});
