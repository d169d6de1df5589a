/*
 * Draws the badge tag in six types, three ways apiece: bare, with an icon, and with the icon in
 * its desktop form. Two more tags take another text under a maxWidth of 100, one of them with an
 * icon.
 */
import { View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { KZBadgeTag } from '@/kits/kz';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/**
 * Literal types are needed here: a plain string would not pass as flexDirection.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;

export default function BadgeTagSamples() {
  const { word, line } = sampleTexts();
  return (
    <>
      {(['NEW', 'GREEN', 'BLUE', 'RED', 'YELLOW', 'GREY'] as const).map((type) => (
        <Sample key={type} label={`${type}: with an icon, on a desktop`}>
          <View style={row}>
            <KZBadgeTag type={type} label={word} />
            <KZBadgeTag type={type} label={word} LeadingIcon={CheckIcon} />
            <KZBadgeTag type={type} label={word} LeadingIcon={CheckIcon} isDesktop />
          </View>
        </Sample>
      ))}
      <Sample label="no wider than 100">
        <View style={row}>
          <KZBadgeTag type="GREEN" label={line} maxWidth={100} />
          <KZBadgeTag type="NEW" label={line} maxWidth={100} LeadingIcon={CheckIcon} />
        </View>
      </Sample>
    </>
  );
}
