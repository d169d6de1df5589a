import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PhoneNumberData } from '@/cx/contactUs/data/contactUsData';
import { isStatusOffline } from '@/cx/shared/cxUtils';
import { sorvaneColors } from '@/cx/shared/sorvaneColors';
import { ChevronDownIcon } from '@/kits/common/pictures/ChevronDownIcon';
import { InfoIcon } from '@/kits/common/pictures/InfoIcon';
import { KZButton, KZPrimitives, KZText, useKZTheme } from '@/kits/kz';
import { getText } from '@/localisation/i18nFacade';
import { PhoneNumberItem } from './PhoneNumberItem';
import type { HandleCall } from './usePhoneNumberListTray';

interface PhoneNumberSectionProps {
  label?: string;
  /** Stands beside the label. */
  subLabel?: string;
  /** The call is about a booking, whose id the phone sends as tones. */
  isBIDCard?: boolean;
  isShowFlag?: boolean;
  phoneNumberList: PhoneNumberData[];
  /** Whether a button stands in for the numbers. */
  isShowMoreButtonShow?: boolean;
  onPressShowMoreButton?: () => void;
  handleCall: HandleCall;
  /** The position of the section on the screen. */
  index: number;
}

/** Numbers under one title. */
export function PhoneNumberSection({
  label,
  subLabel,
  isBIDCard = false,
  isShowFlag = true,
  phoneNumberList,
  isShowMoreButtonShow = false,
  onPressShowMoreButton,
  handleCall,
  index,
}: PhoneNumberSectionProps) {
  const { KZComponents } = useKZTheme();
  const [isSubLabelBelow, setIsSubLabelBelow] = useState(false);

  if (isShowMoreButtonShow && onPressShowMoreButton) {
    return (
      <View testID="button-show-more" style={styles.button}>
        <KZButton
          role="SECONDARY"
          label={getText('cx_contactus_show_all_phone_numbers_button_label')}
          TrailingIcon={ChevronDownIcon}
          iconStyle={moreIconStyle}
          onPress={onPressShowMoreButton}
        />
      </View>
    );
  }
  if (phoneNumberList.length === 0) return null;

  const titleId = `label-title-phone-section-${index}`;
  return (
    <View testID={`frame-phone-section-${index}`}>
      <View style={styles.title}>
        <KZText variant="uiLarge" numberOfLines={1} style={styles.text} testID={titleId}>
          {label}
        </KZText>
        {subLabel ? (
          <KZText
            ink="KZStyleTextInkSecondary"
            numberOfLines={1}
            // A line of its own needs no dot that separates it.
            onLayout={({ nativeEvent }) => {
              if (nativeEvent.layout.y > LINE_HEIGHT / 2) setIsSubLabelBelow(true);
            }}
            style={[styles.text, isSubLabelBelow && styles.ownLine]}
            testID={titleId}
          >
            {isSubLabelBelow ? subLabel : `⸱  ${subLabel}`}
          </KZText>
        ) : null}
      </View>
      <View style={[styles.box, { borderColor: KZComponents.KZStyleLineBordercolorBold }]}>
        {isBIDCard && (
          <View
            testID="bid-call-label"
            style={[
              styles.note,
              {
                borderBottomColor: KZComponents.KZStyleLineBordercolorBold,
                backgroundColor: KZComponents.KZStyleSurfaceBgcolorInventory,
              },
            ]}
          >
            <InfoIcon width={16} height={16} accentColor={KZComponents.KZStyleIconInkAction} />
            <KZText variant="uiNormalEm" style={styles.noteText} testID="label-bid-call-label">
              {getText('cx_contactus_keypad_tones_label')}
            </KZText>
          </View>
        )}
        {phoneNumberList.map((item, position) => (
          <PhoneNumberItem
            key={`${item.phoneNumber} ${item.keyword}`}
            item={item}
            index={position}
            isShowFlag={isShowFlag}
            isLastIndex={position === phoneNumberList.length - 1}
            isOffline={isStatusOffline(item.metadata)}
            handleCall={handleCall}
          />
        ))}
      </View>
    </View>
  );
}

const moreIconStyle = { accentColor: sorvaneColors.sorvaneDarkBlueColor };

const { KZRadius, KZSize, KZStroke, KZTypography } = KZPrimitives;
const LINE_HEIGHT = KZTypography.uiLarge.lineHeight;
const styles = StyleSheet.create({
  button: { flexDirection: 'row', justifyContent: 'center' },
  /** What the calls cost goes below the label where there is no room beside it. */
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: KZSize.xs,
    marginBottom: KZSize.sm,
  },
  text: { flexShrink: 1 },
  ownLine: { width: '100%' },
  box: { overflow: 'hidden', borderWidth: KZStroke.sm, borderRadius: KZRadius.md },
  note: {
    flexDirection: 'row',
    gap: KZSize.sm,
    padding: KZSize.md,
    borderBottomWidth: KZStroke.sm,
  },
  noteText: { flex: 1 },
});
