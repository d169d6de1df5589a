import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isiOS } from '@/platform/operatingSystem';
import { ConfirmationModal } from '@/shared/modals/ConfirmationModal';
import { InfoLink } from './ConsentCard';

interface AdditionalTnCInfoModalProps {
  /** Of what opens it. */
  label?: string;
  title?: string;
  listItem?: string[];
}

/** A list of texts behind a link. */
export function AdditionalTnCInfoModal({
  label,
  title = '',
  listItem = [],
}: AdditionalTnCInfoModalProps) {
  const { height } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <InfoLink label={label} onPress={() => setIsOpen(true)} />
      <ConfirmationModal
        isVisible={isOpen}
        title={title}
        content={
          <ScrollView
            nestedScrollEnabled
            style={{ maxHeight: height - (isiOS() ? 4 : 5) * ZNKUtil.getAppBarHeight() }}
          >
            {listItem.map((text, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the texts stay as they are.
              <View key={index} style={styles.item}>
                <ZNKText variant="ui-small">•</ZNKText>
                <ZNKText variant="ui-small" style={styles.text}>
                  {text}
                </ZNKText>
              </View>
            ))}
          </ScrollView>
        }
        primaryButtonText={getText('ins_done')}
        onPrimaryButtonPress={close}
        onBackButtonPress={close}
        onBackdropPress={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    gap: appResources.spacing.xs,
    paddingVertical: appResources.spacing.xxs,
  },
  text: { flex: 1 },
});
