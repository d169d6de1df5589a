/*
 * Lays out the top of the search page: a close button beside the search box, clear of the status
 * bar. The props besides the close handler go to DestinationSearchBox untouched, so changes of the
 * text are told to the parent and not kept here.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { VacationHitSlopTouchable } from '@/vacation/shared/VacationHitSlopTouchable';
import { DestinationSearchBox } from './DestinationSearchBox';

/**
 * A prop added to the box becomes a prop of the header by itself.
 */
interface DestinationSearchHeaderProps extends ComponentProps<typeof DestinationSearchBox> {
  onCloseButtonPress: () => void;
}

export const DestinationSearchHeader = ({
  onCloseButtonPress,
  ...box
}: DestinationSearchHeaderProps) => (
  <View style={[styles.header, { paddingTop: ZNKUtil.getStatusBarHeight() + spacing.xs }]}>
    <VacationHitSlopTouchable
      accessibilityLabel={getText('general_button_close')}
      onPress={onCloseButtonPress}
    >
      <CloseIcon width={24} height={24} accentColor={color.uiLightPrimary} />
    </VacationHitSlopTouchable>
    <View style={styles.box}>
      <DestinationSearchBox {...box} />
    </View>
  </View>
);

/**
 * Has to precede styles, which reads it while the module loads; the component above reads it when
 * it renders.
 */
const { color, spacing } = appResources;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.xs,
    backgroundColor: color.brandKarvelBlue,
  },
  box: { flex: 1 },
});
