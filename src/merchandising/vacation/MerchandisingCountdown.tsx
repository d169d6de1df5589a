/*
 * Draws a countdown as three numbered boxes with colons between them, and changes its colours once
 * the time is up. It holds no timer or state: the caller passes fewer `remaining` seconds on each
 * render, and the shared helper splits them into units. `type` picks the three units, and `size`
 * picks a set of measures and expired colours from `looks`.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import {
  convertSecondsToDisplayTime,
  inactiveColor,
  padNumber,
} from '@/shared/countdown/countdownHelpers';

interface MerchandisingCountdownProps {
  /** The end, in milliseconds. Without it nothing is drawn. */
  timestamp?: number;
  /** Whole seconds. */
  remaining?: number;
  /** Hours, minutes and seconds, or days, hours and minutes. */
  type?: 'HMS' | 'DHM';
  size?: 'small' | 'large';
  /** Below the boxes, one each. */
  label?: [string, string, string];
  subtitle?: string;
  boxColor?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * An empty label draws no strip below its box. It also leaves no gap in the text for screen
 * readers: 01, 02 and 03 read "01:02:03", and with the labels h, m and s "01 h:02 m:03 s".
 */
const noLabels = ['', '', ''];

/** The time that remains in three boxes, as its caller counts it. */
export function MerchandisingCountdown({
  timestamp,
  remaining = 0,
  type = 'HMS',
  size = 'small',
  label = noLabels as [string, string, string],
  subtitle,
  boxColor = appResources.color.uiLightPrimary,
  textColor = appResources.color.uiDarkNeutral,
  style,
}: MerchandisingCountdownProps) {
  // The timestamp only decides whether anything is drawn, and 0 counts as missing. The numbers
  // come from `remaining` alone.
  if (!timestamp) return null;
  const { day, hrs, hrsWithoutDay, min, sec } = convertSecondsToDisplayTime(remaining);
  const numbers = (type === 'HMS' ? [hrsWithoutDay, min, sec] : [day, hrs, min]).map(padNumber);
  // Taken from the seconds and not from the boxes, since DHM has no box for seconds and can't show
  // the exact end. A caller that leaves out `remaining` gets the expired look too.
  const isOver = remaining === 0;
  const look = looks[size];
  // At the end the expired colours replace even those that the caller chose. The colons are
  // written in this box colour as well, so they change along with the boxes.
  const backgroundColor = isOver ? look.expired.box : boxColor;
  // Hides the module's `color` within the component, so theme colours are reached through
  // `appResources` or `looks` here.
  const color = isOver ? look.expired.text : textColor;
  return (
    <View style={style}>
      {subtitle ? (
        <ZNKText variant="ui-tiny" style={styles.subtitle}>
          {subtitle}
        </ZNKText>
      ) : null}
      <View
        accessible
        accessibilityRole="timer"
        accessibilityLabel={numbers
          .map((number, box) => `${number} ${label[box]}`.trim())
          .join(':')}
        style={styles.row}
      >
        {numbers.map((number, box) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: each unit keeps its place.
          <Fragment key={box}>
            {box > 0 && (
              <View style={[styles.centred, look.separator]}>
                <ZNKText variant={look.separatorVariant} style={{ color: backgroundColor }}>
                  :
                </ZNKText>
              </View>
            )}
            <View style={[styles.box, { backgroundColor, borderRadius: look.radius }]}>
              <View style={[styles.centred, look.number]}>
                <ZNKText variant={look.variant} numberOfLines={1} style={{ color }}>
                  {number}
                </ZNKText>
              </View>
              {label[box] ? (
                <View style={[styles.centred, styles.label]}>
                  <ZNKText variant="caption-micro" numberOfLines={1} style={{ color }}>
                    {label[box]}
                  </ZNKText>
                </View>
              ) : null}
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

const { color } = appResources;

/**
 * A separator is as high as the number beside it, 24 or 40, so the colon lines up with the digits
 * and not with a box made taller by its label. The expired colours are swapped between the sizes:
 * light text on an inactive box when small, inactive text on a light box when large.
 */
const looks = {
  small: {
    radius: 2,
    variant: 'title-3',
    number: { minWidth: 24, height: 24 },
    separatorVariant: 'title-2',
    separator: { width: 12, height: 24 },
    expired: { box: inactiveColor, text: color.uiLightPrimary },
  },
  large: {
    radius: 4,
    variant: 'title-1',
    number: { minWidth: 44, height: 40 },
    separatorVariant: 'title-1',
    separator: { width: 17, height: 40 },
    expired: { box: color.uiLightPrimary, text: inactiveColor },
  },
};

/**
 * A label is 44 wide in both sizes, so it widens a small box, whose number needs only 24.
 * `overflow: 'hidden'` clips the tinted strip of the label to the round corners of the box.
 */
const styles = StyleSheet.create({
  subtitle: { color: color.uiDarkSecondary },
  row: { flexDirection: 'row' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  box: { overflow: 'hidden' },
  label: { width: 44, height: 20, backgroundColor: 'rgba(67,67,67,0.15)' },
});
