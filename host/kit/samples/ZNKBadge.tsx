/*
 * Draws each badge variant in three shapes and with a number, then one label twice to compare
 * title case with the text as given.
 */
import { View } from 'react-native';
import { ZNKBadge } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * The last name breaks the pattern of the others, to show how the badge treats a variant it may
 * not know. The names are also React keys, so none may come twice.
 */
const variants = [
  'ALERT',
  'INFO',
  'INFO_SUBTLE',
  'NEGATIVE',
  'NEGATIVE_SUBTLE',
  'NEUTRAL',
  'NEUTRAL_SUBTLE',
  'NOTIFICATION',
  'OUTLINE_BLACK',
  'OUTLINE_WHITE',
  'POSITIVE',
  'POSITIVE_SUBTLE',
  'WARNING',
  'WARNING_SUBTLE',
  'unknown',
];

/**
 * Without `as const`, 'row' and 'wrap' would widen to string, which the style type of View does
 * not accept.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } as const;

export default function BadgeSamples() {
  const { word, title } = sampleTexts();
  return (
    <>
      {variants.map((variant) => (
        <Sample key={variant} label={`${variant}: pill, corner, ribbon, count`}>
          <View style={row}>
            <ZNKBadge variant={variant} label={word} />
            <ZNKBadge variant={variant} label={word} shape="CORNER" />
            <ZNKBadge variant={variant} label={word} shape="RIBBON" />
            <ZNKBadge variant={variant} label={3} />
          </View>
        </Sample>
      ))}
      <Sample label="in title case, and as written">
        <View style={row}>
          <ZNKBadge variant="INFO" label={title.toUpperCase()} />
          <ZNKBadge variant="INFO" label={title.toUpperCase()} titleCase={false} />
        </View>
      </Sample>
    </>
  );
}
