/*
 * Fills letters with a gradient by laying an SVG copy over the real text. The real text is laid
 * out first and reports its lines, which go into state; the next render draws them in the picture
 * and makes the real text transparent. Until then the text shows in the first colour.
 */
import { useState } from 'react';
import { StyleSheet, type TextLayoutLine, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text as SvgText } from 'react-native-svg';
import { KZPrimitives, KZText } from '@/kits/kz';
import type { KZTypographyRole } from '@/kits/kz/theme/KZPrimitives';
import { getLanguage } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { brandTypeface } from '@/shared/startup/patchText';
import type { GradientTextProps } from './GradientTextProps';

/** A text whose letters are filled with colours that run into each other. */
export function GradientText({
  colors,
  start,
  end,
  variant = 'uiNormal',
  style,
  ...rest
}: GradientTextProps) {
  const [lines, setLines] = useState<TextLayoutLine[]>([]);
  // The right edge of the line that reaches furthest: widths 80 and 60 from x 0 give 80. Without
  // lines Math.max gives -Infinity, which does no harm because the picture is then left out.
  const width = Math.max(...lines.map((line) => line.x + line.width));
  // Two lines of 20, at y 0 and 20, give 40; an end.y of 0.5 then lies at 20.
  const height = Math.max(...lines.map((line) => line.y + line.height));
  const { fontScale } = useWindowDimensions();
  // The SVG letters need size and weight as props, so both are read from the variant with the
  // caller's style laid over it.
  const { fontSize = 0, fontWeight } = StyleSheet.flatten([
    KZPrimitives.KZTypography[variant as KZTypographyRole],
    style,
  ]);
  return (
    <View style={styles.box}>
      {/* Keeps the room and is read aloud; until its lines are known it is also what is seen. */}
      <KZText
        {...rest}
        variant={variant}
        style={[style, { color: lines.length ? 'transparent' : colors[0] }]}
        onTextLayout={({ nativeEvent }) => setLines(nativeEvent.lines)}
      />
      {lines.length > 0 && (
        <Svg pointerEvents="none" width={width} height={height} style={styles.letters}>
          <Defs>
            <LinearGradient
              id="colors"
              gradientUnits="userSpaceOnUse"
              x1={start.x * width}
              y1={start.y * height}
              x2={end.x * width}
              y2={end.y * height}
            >
              {colors.map((color, index) => (
                <Stop key={color} offset={index / (colors.length - 1)} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          {lines.map(({ text, x, y, height: lineHeight }) => (
            <SvgText
              key={y}
              x={x}
              y={y + lineHeight / 2}
              alignmentBaseline="central"
              fill="url(#colors)"
              // Letters of a picture don't grow by themselves where texts follow the phone's font size.
              fontSize={isAndroid() ? fontSize * fontScale : fontSize}
              {...brandTypeface(getLanguage())}
              fontWeight={fontWeight}
            >
              {text}
            </SvgText>
          ))}
        </Svg>
      )}
    </View>
  );
}

/**
 * The picture is taken out of the layout so that it covers the text instead of following it, and
 * flex-start keeps a column parent from stretching the box.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start' },
  letters: { position: 'absolute' },
});
