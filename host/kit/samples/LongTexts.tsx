/*
 * Puts one long text into many controls of both kits, inside a box as wide as a narrow phone, to
 * show how they wrap, shrink or cut it. Controls of the first group share a row with a short text,
 * which shows whether they leave room for it. Those of the second group get the full width or
 * build their own layout.
 */
import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import {
  KZBadgeCornerRibbon,
  KZBadgeTag,
  KZButton,
  KZButtonGroup,
  KZCallout,
  KZCard,
  KZCheckbox,
  KZNavigationBar,
  KZRadioButton,
  KZTabs,
  KZText,
  KZToolbar,
} from '@/kits/kz';
import { ZNKBadge, ZNKButton, ZNKCardView, ZNKCheckbox, ZNKTabBar, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';

/** As long as a status gets that the backend sends. */
const TEXT = 'Waiting for the confirmation of your bank';

/**
 * A long tab beside a short one, to show how the bar divides its width between unequal labels.
 */
const tabs = [
  { key: 'status', label: TEXT },
  { key: 'refund', label: 'Refund' },
];

/** Controls on the narrowest phone, the first ones beside a short text. */
export default function LongTextSamples() {
  // One element is reused in every row, so the neighbour's text is the same throughout.
  const beside = <KZText>Refund</KZText>;
  // The keys become both the sample labels and the React keys. A control in this group has to give
  // way inside the row, or the short text is pushed out of the box.
  const besideText = {
    'KZ badge': <KZBadgeTag type="GREEN" label={TEXT} LeadingIcon={CheckIcon} />,
    'KZ new badge': <KZBadgeTag type="NEW" label={TEXT} />,
    'KZ corner ribbon': <KZBadgeCornerRibbon type="RED" position="TOP_LEFT" label={TEXT} />,
    'KZ button': <KZButton label={TEXT} TrailingIcon={CheckIcon} onPress={() => {}} />,
    'ZNK badge': <ZNKBadge variant="POSITIVE" label={TEXT} shape="RIBBON" />,
  };
  // These are drawn without a neighbour. Where two controls must share the width, as with the
  // toolbars, the entry brings its own row.
  const alone = {
    'KZ check box': <KZCheckbox label={TEXT} description={TEXT} value={false} />,
    'KZ radio button': <KZRadioButton label={TEXT} sideLabel={TEXT} value={false} />,
    'ZNK button': <ZNKButton text={TEXT} onPress={() => {}} />,
    'ZNK check box': <ZNKCheckbox label={TEXT} value={false} />,
    'KZ chips': (
      <KZButtonGroup
        items={[{ value: 1, label: TEXT, TrailingIcon: CheckIcon }]}
        onChange={() => {}}
      />
    ),
    'KZ toolbar': (
      <View style={styles.row}>
        <View style={styles.half}>
          <KZToolbar label={TEXT} Icon={CheckIcon} />
        </View>
        <View style={styles.half}>
          <KZToolbar label="Filter" Icon={CheckIcon} />
        </View>
      </View>
    ),
    'KZ card': (
      <KZCard elevation="FLOAT">
        <KZCallout type="BLUE" title={TEXT} message={TEXT} ctaButtonTitle={TEXT} showCloseButton />
      </KZCard>
    ),
    'KZ bars': (
      <>
        <KZNavigationBar title={TEXT} subtitle={TEXT} onBackActionPress={() => {}} />
        <KZTabs items={tabs} activeTabIndex={0} />
      </>
    ),
    'ZNK card and tabs': (
      <ZNKCardView>
        <View style={styles.row}>
          <ZNKTabBar label={TEXT} isActive style={styles.half} />
          <ZNKTabBar label="Refund" style={styles.half} />
        </View>
        <ZNKText>{TEXT}</ZNKText>
      </ZNKCardView>
    ),
  };
  return (
    <View style={styles.phone}>
      {Object.entries(besideText).map(([label, control]) => (
        <Sample key={label} label={label}>
          <View style={styles.row}>
            {control}
            {beside}
          </View>
        </Sample>
      ))}
      {Object.entries(alone).map(([label, control]) => (
        <Sample key={label} label={label}>
          {control}
        </Sample>
      ))}
    </View>
  );
}

/**
 * Two halves in a row share 288 minus the gap of 8, so each is 140 wide as long as its content
 * lets it shrink.
 */
const styles = StyleSheet.create({
  phone: { width: 288 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  half: { flex: 1 },
});
