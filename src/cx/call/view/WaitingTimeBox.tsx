import { ScrollView, StyleSheet, View } from 'react-native';
import { CxCallout } from '@/cx/shared/CxCallout';
import { AgentPicture } from '@/kits/common/pictures/AgentPicture';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { LongWaitPicture } from '@/kits/common/pictures/LongWaitPicture';
import { KZButtonIcon, KZCard, KZPrimitives, KZText } from '@/kits/kz';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { getText } from '@/localisation/i18nFacade';
import type { InAppCallTexts } from '../inAppCallContent';

interface WaitingTimeBoxProps {
  /** Over a minute. */
  isLongWait: boolean;
  texts?: InAppCallTexts;
  onClose: () => void;
}

/** Prepares the customer for the wait. */
export function WaitingTimeBox({ isLongWait, texts = {}, onClose }: WaitingTimeBoxProps) {
  const width = ZNKUtil.getScreenWidth() - 2 * KZSize.md;
  return (
    <KZCard
      layout="COMPACT"
      customStyle={[styles.card, { width }]}
      testID="frame-outbound-call-time-box"
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.row}>
          {isLongWait ? (
            <View testID="image-over-one-minute-illustration">
              <LongWaitPicture width={PICTURE_SIZE} height={PICTURE_SIZE} />
            </View>
          ) : (
            <View testID="image-under-one-minute-illustration">
              <AgentPicture width={PICTURE_SIZE} height={PICTURE_SIZE} />
            </View>
          )}
          <View style={styles.texts}>
            <KZText variant="titleNormal" testID="label-outbound-call-time-box-title">
              {isLongWait
                ? texts.Title_Infobox_Over_One_Minute
                : texts.Title_Infobox_Below_One_Minute}
            </KZText>
            <KZText variant="paragraphNormal" testID="label-outbound-call-time-box-desc">
              {isLongWait
                ? texts.Description_Infobox_Over_One_Minute
                : texts.Description_Infobox_Below_One_Minute}
            </KZText>
          </View>
        </View>
        {!isLongWait && (
          <CxCallout
            rounded
            title={texts.Title_Pro_Tip_Message}
            message={texts.Description_Pro_Tip_Message}
            testID="frame-outbound-call-protip-callout"
          />
        )}
      </ScrollView>
      <View style={styles.close}>
        <KZButtonIcon
          Icon={CloseIcon}
          accessibilityLabel={getText('cx_helpcenter_close_button')}
          onPress={onClose}
          testID="button-outbound-call-time-box-close"
        />
      </View>
    </KZCard>
  );
}

const PICTURE_SIZE = 72;

const { KZSize } = KZPrimitives;
const styles = StyleSheet.create({
  /** Scrolls where a small phone hasn't enough room for it. */
  card: {
    zIndex: 1,
    flexShrink: 1,
    padding: 0,
    marginHorizontal: KZSize.md,
    marginTop: KZSize.lg,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  content: { padding: KZSize.lg, paddingTop: KZSize.xl, gap: KZSize.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: KZSize.md },
  texts: { flex: 1, marginRight: KZSize.xl },
  close: { position: 'absolute', top: KZSize.sm, right: KZSize.sm },
});
