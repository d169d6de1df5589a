/*
 * Draws one set of items in two bars, the second with a fixed width per item. Both read and set
 * the same active index, so a press in either bar moves both.
 */
import { useState } from 'react';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { ClockIcon } from '@/kits/common/pictures/ClockIcon';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { KZBottomBar } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function BottomBarSamples() {
  const { word } = sampleTexts();
  const [active, setActive] = useState(0);
  // The order counts, as the active tab is known by its index; the second bar gets copies with a
  // width of 100 added.
  const items = [
    { key: 'search', label: word, Icon: SearchIcon },
    { key: 'dates', label: '2', Icon: CalendarIcon },
    { key: 'times', label: '3', Icon: ClockIcon },
  ];
  return (
    <>
      <Sample label="as wide as its items">
        <KZBottomBar items={items} activeTabIndex={active} onChange={setActive} />
      </Sample>
      <Sample label="with items of a fixed width">
        <KZBottomBar
          items={items.map((item) => ({ ...item, width: 100 }))}
          activeTabIndex={active}
          onChange={setActive}
        />
      </Sample>
    </>
  );
}
