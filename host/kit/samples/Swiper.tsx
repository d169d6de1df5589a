/*
 * Shows two swipers whose index is held here: one below a tab bar, with long lists as pages, and
 * one whose pages differ in height. In the first, `tab` is the single record of the open page: tab
 * presses and the swiper both write it, and both the bar and the swiper read it. The second keeps
 * its own index, so moving one leaves the other alone.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { Swiper } from '@/kits/common/scroll/Swiper';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * A tab and its page are matched by their place in this array, and the names are React keys, so
 * they must differ.
 */
const TABS = ['For you', 'Trending', 'Following'];
/**
 * The numbers 1 to 30, used as rows of the lists and, cut short, as lines of the notes. Each is
 * unique, so its string form can serve as its key.
 */
const ROWS = Array.from({ length: 30 }, (_, row) => row + 1);

/** Pages below a tab bar, each of which scrolls and loads by itself. */
export default function SwiperSamples() {
  const { line } = sampleTexts();
  const [tab, setTab] = useState(0);
  const [isLocked, setIsLocked] = useState(false);
  // Counts from 0. The pages hold 2, 5 and 1 lines, so at index 1 the note has five lines and the
  // text below reads "2 / 3". That 3 is fixed text and has to follow the number of pages.
  const [fitted, setFitted] = useState(0);
  return (
    <>
      <Sample label="tabs whose pages are drawn when they are first shown">
        <View style={styles.screen}>
          <View accessibilityRole="tablist" style={styles.bar}>
            {TABS.map((name, place) => (
              <Pressable
                key={name}
                accessibilityRole="tab"
                accessibilityState={{ selected: place === tab }}
                onPress={() => setTab(place)}
                style={[styles.tab, place === tab && styles.openTab]}
              >
                <ZNKText>{name}</ZNKText>
              </Pressable>
            ))}
          </View>
          <Swiper
            index={tab}
            onIndexChanged={setTab}
            reach={0}
            isLocked={isLocked}
            showsPagination={false}
            style={styles.pages}
          >
            {TABS.map((name) => (
              <FlatList
                key={name}
                data={ROWS}
                keyExtractor={String}
                renderItem={({ item }) => (
                  <ZNKTouchableWrapper onPress={() => {}}>
                    <ZNKText style={styles.row}>{`${name} ${item} · ${line}`}</ZNKText>
                  </ZNKTouchableWrapper>
                )}
              />
            ))}
          </Swiper>
        </View>
        <ZNKTouchableWrapper onPress={() => setIsLocked(!isLocked)}>
          <ZNKText style={styles.row}>{isLocked ? 'locked' : 'can be swiped'}</ZNKText>
        </ZNKTouchableWrapper>
      </Sample>
      <Sample label="as high as the page in view">
        <Swiper index={fitted} onIndexChanged={setFitted} fitsPage showsPagination={false}>
          {[2, 5, 1].map((count) => (
            <View key={count} style={styles.note}>
              {ROWS.slice(0, count).map((row) => (
                <ZNKText key={row}>{line}</ZNKText>
              ))}
            </View>
          ))}
        </Swiper>
        <ZNKText style={styles.row}>{`${fitted + 1} / 3`}</ZNKText>
      </Sample>
    </>
  );
}

/**
 * The fixed height of `screen` bounds `pages`, which takes what the bar leaves; the lists need
 * such a bound to scroll by themselves. `openTab` comes after `tab` where both are applied, so its
 * border colour wins.
 */
const styles = StyleSheet.create({
  screen: { height: 300, borderWidth: 1, borderColor: '#CDD0D1' },
  bar: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', padding: 8, borderBottomWidth: 3, borderColor: '#CDD0D1' },
  openTab: { borderColor: '#0194F3' },
  pages: { flex: 1 },
  row: { padding: 12 },
  note: { padding: 12, backgroundColor: '#ECF8FF' },
});
