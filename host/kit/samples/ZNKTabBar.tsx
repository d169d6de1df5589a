/*
 * Shows a row of five tabs for each tab bar variant: plain, with a count, with an indicator, and
 * with pictures before or after the label.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CalendarIcon } from '@/kits/common/pictures/CalendarIcon';
import { ZNKTabBar } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function TabBarSamples() {
  const { word } = sampleTexts();
  // Index of the active tab, shared by all variants: pressing the third tab in one row makes the
  // third tab active in every row.
  const [active, setActive] = useState(0);
  const picture = <CalendarIcon />;
  // The order must match the sample label, which describes the tabs from first to last, and the
  // index is also the tab's key.
  const contents = [
    {},
    { badgeNumber: 3 },
    { showIndicator: true, activeTabColor: '#FF5E1F' },
    { IconStart: picture, Icon: picture, showIndicator: true },
    { IconEnd: picture, Icon: picture, badgeNumber: 120 },
  ];
  return Object.values(ZNKTabBar.VARIANTS).map((variant) => (
    <Sample
      key={variant}
      label={`${variant}: plain, count, new in a colour of its own, new with a picture, count with a picture`}
    >
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 16 }}>
        {contents.map((content, index) => (
          <ZNKTabBar
            {...content}
            // biome-ignore lint/suspicious/noArrayIndexKey: the tabs stay as they are
            key={index}
            variant={variant}
            label={word}
            isActive={index === active}
            onPress={() => setActive(index)}
          />
        ))}
      </View>
    </Sample>
  ));
}
