import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { R, ZNKText } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { convertSecondsToDisplayTime, padNumber } from '@/shared/countdown/countdownHelpers';

type Unit = 'day' | 'hour' | 'minute' | 'second';
type ColoredPart = 'number' | 'border' | 'text' | 'numberBackground' | 'textBackground' | 'colon';

export interface CountdownDisplayProps extends Pick<NodeProps, 'style'> {
  /** Whole seconds. */
  remaining: number;
  columnTitle?: { [unit in Unit]?: string };
  color?: { [part in ColoredPart]?: string };
}

/** Days, hours, minutes and seconds, each in a box with its title. */
export function CountdownDisplay({
  remaining,
  columnTitle = {},
  color = {},
  style,
}: CountdownDisplayProps) {
  const { day, hrs, min, sec } = convertSecondsToDisplayTime(remaining);
  const columns = [
    { title: columnTitle.day, value: day },
    { title: columnTitle.hour, value: hrs },
    { title: columnTitle.minute, value: min },
    { title: columnTitle.second, value: sec },
  ];
  const box = {
    backgroundColor: color.numberBackground,
    borderColor: color.border,
    borderWidth: color.border ? R.border.width.thick : 0,
  };
  return (
    <View
      accessible
      accessibilityRole="timer"
      accessibilityLabel={columns.map(({ title, value }) => `${value} ${title ?? ''}`).join(', ')}
      style={style.container}
    >
      {columns.map(({ title, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the columns never change their order
        <Fragment key={index}>
          {index > 0 && (
            <View style={styles.colon}>
              <ZNKText style={[R.typography.title1, { color: color.colon }]}>:</ZNKText>
            </View>
          )}
          <View style={[styles.box, box]}>
            <View style={styles.number}>
              <ZNKText style={[R.typography.title1, { color: color.number }]}>
                {padNumber(value)}
              </ZNKText>
            </View>
            <View style={[styles.title, { backgroundColor: color.textBackground }]}>
              <ZNKText
                numberOfLines={1}
                style={[R.typography.captionMicro, styles.label, { color: color.text }]}
              >
                {title}
              </ZNKText>
            </View>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  box: { borderRadius: 4, overflow: 'hidden' },
  number: { ...centred, width: 48, height: 40 },
  title: { ...centred, width: 48, height: 20 },
  /** A browser would cut the marks above Thai letters, which are higher than the line. */
  label: { overflow: 'visible' },
  colon: { ...centred, width: 16, height: 40 },
});

/** What every countdown in a description starts from. */
export const countdownStyles = StyleSheet.create({
  container: { flexDirection: 'row', justifyContent: 'center' },
});
