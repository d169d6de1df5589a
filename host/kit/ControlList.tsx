/*
 * Draws one group of links per kit from a flat list of control names. Each name is tested against
 * the prefixes, and since these exclude one another it lands in exactly one group.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { R, useTheme } from '@/kits/znk';

interface ControlListProps {
  /**
   * Each name is also a React key, so a name may appear only once.
   */
  names: string[];
  /**
   * Gets the full name, prefix included, although the link shows it without.
   */
  onPress: (name: string) => void;
}

/** The kits' prefixes. What has none is a part that several screens share. */
const kits = [
  { title: 'ZNK', prefix: /^ZNK/ },
  { title: 'KZ', prefix: /^KZ/ },
  { title: 'Parts of screens', prefix: /^(?!ZNK|KZ)/ },
];

/**
 * For ZNKButton the link reads Button. The last pattern only looks ahead and matches no
 * characters, so replace leaves those names whole. A group without names still shows its title.
 */
export function ControlList({ names, onPress }: ControlListProps) {
  const { textPrimary, tintPrimary, lightNeutral } = useTheme();
  return kits.map(({ title, prefix }) => (
    <View key={title} style={styles.kit}>
      <Text role="heading" style={[styles.title, { color: textPrimary }]}>
        {title}
      </Text>
      {names
        .filter((name) => prefix.test(name))
        .map((name) => (
          <Pressable
            key={name}
            role="link"
            style={[styles.control, { backgroundColor: lightNeutral }]}
            onPress={() => onPress(name)}
          >
            <Text style={[styles.name, { color: tintPrimary }]}>{name.replace(prefix, '')}</Text>
          </Pressable>
        ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  kit: { flexDirection: 'row', flexWrap: 'wrap', gap: R.spacing.xs, padding: R.spacing.m },
  title: { width: '100%', fontSize: 20, fontWeight: '700' },
  control: { paddingVertical: R.spacing.xs, paddingHorizontal: 12, borderRadius: 16 },
  name: { fontSize: 14, fontWeight: '600' },
});
