import { type ReactNode, useLayoutEffect } from 'react';
import { AppRegistry, StyleSheet, Text, View } from 'react-native';
import { R, ZNKHtmlText, ZNKText } from '@/kits/znk';
import type { ViewDescriptionNode } from '@/platform/viewDescription/types';
import AppViewDescription from '@/view-description/AppViewDescription';
import { type Row, ratio } from '../measure';

const ROUNDS = 61;
/** Each has ten nodes. */
const SECTIONS = Array.from({ length: 50 }, (_, index) => index);

const headline = 'What to bring';
const text = 'The trains run <b>along the slopes</b> of the tea hills and take three hours.';
const list = ['A warm jacket', 'Shoes that may get wet', 'Cash for the stalls'];

const description: ViewDescriptionNode[] = SECTIONS.map((section) => ({
  id: `section-${section}`,
  componentName: 'VerticalContainer',
  styleSheet: { padding: 16, marginBottom: 8, backgroundColor: '#FFFFFF' },
  children: [
    { id: 'title', componentName: 'Title', text: headline, legacyStyle: 'TITLE_2' },
    { id: 'text', componentName: 'Paragraph', htmlText: text, legacyStyle: 'BODY_1' },
    {
      id: 'row',
      componentName: 'HorizontalContainer',
      styleSheet: { marginTop: 8 },
      children: ['one', 'two', 'three'].map((id) => ({
        id,
        componentName: 'Title',
        text: id,
        styleSheet: { flex: 1, color: '#0770CD' },
      })),
    },
    { id: 'list', componentName: 'UnorderedList', list },
    { id: 'quote', componentName: 'QuotedText', content: headline, source: 'A traveller' },
    { id: 'end', componentName: 'Title', text: headline },
  ],
}));

const Described = () => <AppViewDescription data={description} />;

/** The same views and texts, as a page of its own would have them. */
const ByHand = () =>
  SECTIONS.map((section) => (
    <View key={section} style={styles.section}>
      <Text style={[styles.black, R.typography.title2]}>{headline}</Text>
      <View>
        <ZNKHtmlText style={styles.fill} htmlText={`<p>${text}</p>`} htmlStyles={bodyStyles} />
      </View>
      <View style={styles.row}>
        <Text style={styles.cell}>one</Text>
        <Text style={styles.cell}>two</Text>
        <Text style={styles.cell}>three</Text>
      </View>
      <View>
        {list.map((item) => (
          <View key={item} style={styles.item}>
            <View style={styles.marker}>
              <View style={styles.dot} />
            </View>
            <View style={styles.fill}>
              <ZNKHtmlText htmlText={`<text>${item}</text>`} htmlStyles={itemStyles} />
            </View>
          </View>
        ))}
      </View>
      <View style={styles.quote}>
        <View style={styles.line} />
        <View style={styles.quoted}>
          <ZNKText style={R.typography.uiSmall}>{headline}</ZNKText>
          <ZNKText style={[R.typography.uiSmall, styles.source]}>- A traveller</ZNKText>
        </View>
      </View>
      <Text style={styles.black}>{headline}</Text>
    </View>
  ));

const bodyStyles = { p: R.typography.uiSmall };
const itemStyles = { text: R.typography.uiBaseline };

const styles = StyleSheet.create({
  section: { padding: 16, marginBottom: 8, backgroundColor: '#FFFFFF' },
  black: { color: 'black' },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  cell: { flex: 1, color: '#0770CD' },
  item: { flexDirection: 'row', alignItems: 'flex-start', flexWrap: 'wrap' },
  marker: {
    width: 24,
    height: 24,
    alignItems: 'flex-end',
    justifyContent: 'center',
    marginRight: 8,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: R.color.textPrimary },
  quote: { flex: 1, flexDirection: 'row' },
  line: { backgroundColor: 'grey', width: 5 },
  quoted: { flex: 1, padding: 10, justifyContent: 'center' },
  source: { fontStyle: 'italic' },
});

let pageIsThere = () => {};

function Page({ children }: { children: ReactNode }) {
  useLayoutEffect(() => pageIsThere(), []);
  return children;
}

/** Draws a page in a view of its own, up to its layout. */
const painting = (name: string, page: ReactNode) => {
  AppRegistry.registerComponent(name, () => () => <Page>{page}</Page>);
  return async () => {
    const view = document.body.appendChild(document.createElement('div'));
    view.style.cssText = 'display: flex; flex-direction: column; width: 390px';
    const shown = new Promise<void>((resolve) => {
      pageIsThere = resolve;
    });
    const start = performance.now();
    const application = AppRegistry.runApplication(name, {
      rootTag: view,
      initialProps: {},
    }) as unknown as { unmount(): void };
    await shown;
    view.getBoundingClientRect();
    const duration = performance.now() - start;
    application.unmount();
    view.remove();
    await new Promise((resolve) => setTimeout(resolve, 5));
    return duration;
  };
};

/** How many times as long a description of 500 nodes takes as the same page written by hand. */
export default async function compareViewDescription(): Promise<Row[]> {
  const times = await ratio(
    painting('ByHand', <ByHand />),
    painting('Described', <Described />),
    ROUNDS,
  );
  return [
    {
      what: 'a description of 500 nodes takes',
      times,
      compared: 'as long as by hand',
      atMost: 1.3,
    },
  ];
}
