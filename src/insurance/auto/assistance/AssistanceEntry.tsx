import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AutoSearchTracking } from '@/insurance/auto/AutoSearchTracking';
import { HeadsetIcon } from '@/kits/common/pictures/HeadsetIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { ModalWithHeader } from '@/shared/modals/ModalWithHeader';
import { AssistanceRequestForm, type AssistanceRequestFormProps } from './AssistanceRequestForm';

interface AssistanceEntryProps extends Omit<AssistanceRequestFormProps, 'onClose'> {
  isShowAssistance?: boolean;
  tracking: AutoSearchTracking;
}

/** Offers a call by an agent, who then knows what was chosen so far. */
export function AssistanceEntry({ isShowAssistance, tracking, ...request }: AssistanceEntryProps) {
  const [isOpen, setIsOpen] = useState(false);
  if (!isShowAssistance) return null;

  const open = () => {
    if (isOpen) return;
    tracking.trackAssistanceClick();
    setIsOpen(true);
  };
  const close = () => setIsOpen(false);
  return (
    <>
      <ZNKTouchableWrapper smartKey="ins_auto_form_assistance_button" onPress={open}>
        <View style={styles.entry}>
          <HeadsetIcon width={24} height={24} accentColor={color.uiBluePrimary} />
          <ZNKText style={styles.text}>
            {getText('ins_auto_form_assistance_label_left')}
            <ZNKText style={styles.link}>{getText('ins_auto_form_assistance_label_right')}</ZNKText>
          </ZNKText>
        </View>
      </ZNKTouchableWrapper>
      <ModalWithHeader
        isVisible={isOpen}
        title={getText('ins_auto_form_assistance_modal_title')}
        themeColor={color.brandKarvelBlue}
        onCloseButtonPress={close}
      >
        <AssistanceRequestForm {...request} onClose={close} />
      </ModalWithHeader>
    </>
  );
}

const { color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  text: { ...typography.uiSmall, flexShrink: 1, color: color.uiDarkSecondary },
  link: { ...typography.title3, color: color.uiBluePrimary },
});
