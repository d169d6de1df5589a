import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { R, ZNKTouchableWrapper } from '@/kits/znk';
import type { NodeProps } from '@/platform/viewDescription/types';
import { withStyleProvider } from '@/platform/viewDescription/withStyleProvider';
import { openDeepLink } from './openDeepLink';
import { recordsOf } from './recordsOf';

interface Tag {
  label?: string;
  backgroundColor?: string;
  textColor?: string;
  deeplink?: string;
}

interface TagsProps extends NodeProps<'container' | 'label' | 'tags' | 'tag'> {
  label?: string;
  list?: Tag[];
  onPress?: (link: string) => void;
}

/** Small coloured labels behind a caption. */
function Tags({ id, label = 'Tags', list, onPress, style }: TagsProps) {
  const tags = recordsOf(list).filter(({ label: text }) => text);
  return (
    <View style={style.container}>
      <View style={styles.caption}>
        <Text style={style.label}>{`${label}:`}</Text>
      </View>
      <View style={style.tags}>
        {tags.map((tag, index) => (
          <TagChip
            // biome-ignore lint/suspicious/noArrayIndexKey: tags have nothing else of their own
            key={index}
            {...tag}
            style={style.tag}
            onPress={(deepLink) => openDeepLink('Tags', { id, deepLink, onPress })}
          />
        ))}
      </View>
    </View>
  );
}

interface TagChipProps extends Tag {
  style?: TextStyle;
  onPress: (link: string) => void;
}

function TagChip({ label, backgroundColor, textColor, deeplink, style, onPress }: TagChipProps) {
  const chip = (
    <Text
      style={[style, backgroundColor && { backgroundColor }, textColor && { color: textColor }]}
    >
      {label}
    </Text>
  );
  if (!deeplink) return chip;
  return (
    <ZNKTouchableWrapper style={styles.chip} onPress={() => onPress(deeplink)}>
      {chip}
    </ZNKTouchableWrapper>
  );
}

const { spacing } = R;

const styles = StyleSheet.create({
  caption: { flexShrink: 1, maxWidth: '50%' },
  chip: { maxWidth: '100%' },
});

const defaultStyles = StyleSheet.create({
  container: { flexDirection: 'row' },
  label: { marginRight: spacing.xs, fontSize: 14, lineHeight: 22 },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  tag: {
    maxWidth: '100%',
    marginRight: spacing.xs,
    marginBottom: spacing.xxs,
    paddingHorizontal: 6,
    paddingVertical: spacing.xxs,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: 'grey',
    fontSize: 10,
  },
});

export default withStyleProvider({ defaultStyles })(Tags);
