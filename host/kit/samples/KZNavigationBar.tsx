/*
 * Draws the navigation bar from a table of props, then over a coloured ground in the TRANSPARENT
 * and GRADIENT colours. The bars of the table get back and close handlers by default; those over
 * the ground get a back handler and both actions.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { MoreHorizontalIcon } from '@/kits/common/pictures/MoreHorizontalIcon';
import { KZNavigationBar, KZText } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const doNothing = () => {};

/**
 * Icon, label and handler belong together for either action, so they are kept as one set and
 * spread whole.
 */
const actions = {
  FirstActionIcon: CheckIcon,
  firstActionLabel: 'Mark as read',
  onFirstActionPress: doNothing,
  SecondActionIcon: MoreHorizontalIcon,
  secondActionLabel: 'More',
  onSecondActionPress: doNothing,
};

export default function NavigationBarSamples() {
  const { title, line } = sampleTexts();
  // Spread after the default handlers, so an entry can take one away: onCloseActionPress:
  // undefined in the third leaves that bar with the back handler alone.
  const bars: Record<string, ComponentProps<typeof KZNavigationBar>> = {
    'one row': { title },
    'one row with a divider and all icons': { title: line, showDivider: true, ...actions },
    'two lines of text': { title, subtitle: line, onCloseActionPress: undefined },
    'two rows with a divider, a huge title and all icons': {
      type: 'EXPANDED',
      titleSize: 'HUGE',
      title: line,
      subtitle: line,
      showDivider: true,
      ...actions,
    },
    'content of its own': { children: <KZText variant="titleSmall">{line}</KZText> },
  };
  return (
    <>
      {Object.entries(bars).map(([label, bar]) => (
        <Sample key={label} label={label}>
          <KZNavigationBar onBackActionPress={doNothing} onCloseActionPress={doNothing} {...bar} />
        </Sample>
      ))}
      {(['TRANSPARENT', 'GRADIENT'] as const).map((color) => (
        <Sample key={color} label={`${color}, over a picture`}>
          <View style={{ backgroundColor: '#0071ce', height: 120 }}>
            <KZNavigationBar
              color={color}
              title={title}
              subtitle={line}
              onBackActionPress={doNothing}
              {...actions}
            />
          </View>
        </Sample>
      ))}
    </>
  );
}
