import { StyleSheet, View } from 'react-native';
import { R, ZNKImage, ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { isText } from '../components/fieldValues';
import { MatchHighlightText } from './MatchHighlightText';
import type { SuggestionPicture } from './types';

interface AutofillListRowProps extends SuggestionPicture {
  keyword?: string;
  onPress?: () => void;
}

const IMAGE_SIZE = 24;

export function AutofillListRow({
  primaryText,
  secondaryText,
  thirdText,
  thirdTextColor,
  imageUrl,
  imageSize = IMAGE_SIZE,
  keyword,
  onPress,
}: AutofillListRowProps) {
  const { uiBaseline, uiTiny } = R.typography;
  const side = Number.parseInt(String(imageSize), 10) || IMAGE_SIZE;
  const hasMoreTexts = Boolean(secondaryText || thirdText);
  return (
    // Typing goes on while suggestions are shown, so none of them takes the focus.
    <ZNKTouchableWrapper onPress={onPress} tabIndex={-1}>
      <View style={styles.row}>
        {imageUrl ? (
          <ZNKImage
            source={{ uri: imageUrl }}
            style={[styles.image, { width: side, height: side, borderRadius: side / 2 }]}
          />
        ) : null}
        <View style={[styles.texts, !hasMoreTexts && styles.centred]}>
          <MatchHighlightText
            text={primaryText}
            highlight={keyword}
            numberOfLines={1}
            style={uiBaseline}
          />
          {secondaryText && isText(secondaryText) ? (
            <ZNKText style={[uiTiny, styles.secondary]}>{secondaryText}</ZNKText>
          ) : null}
          {thirdText && isText(thirdText) ? (
            <ZNKText
              style={[uiTiny, styles.secondary, thirdTextColor && { color: thirdTextColor }]}
            >
              {thirdText}
            </ZNKText>
          ) : null}
        </View>
      </View>
    </ZNKTouchableWrapper>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: R.spacing.m,
    paddingVertical: R.spacing.xs,
    backgroundColor: R.color.uiLightPrimary,
  },
  image: { marginRight: R.spacing.m, backgroundColor: R.color.uiLightNeutral },
  texts: { flex: 1 },
  centred: { justifyContent: 'center' },
  secondary: { color: R.color.uiDarkSecondary },
});
