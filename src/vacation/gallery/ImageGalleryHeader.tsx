import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface ImageGalleryHeaderProps {
  geoName?: string;
  onClose: () => void;
}

export const ImageGalleryHeader = ({ geoName, onClose }: ImageGalleryHeaderProps) => (
  <>
    <View style={[styles.statusBar, { height: ZNKUtil.getStatusBarHeight() }]} />
    <View style={styles.header}>
      <ZNKText variant="title-2" accessibilityRole="header" style={[styles.text, styles.title]}>
        {getText('vacation_mirabo_image_gallery_header_title', { geoName })}
      </ZNKText>
      <ZNKTouchableWrapper hitSlop={spacing.s} onPress={onClose}>
        <View>
          <ZNKText style={[styles.text, styles.close]}>{getText('general_button_close')}</ZNKText>
        </View>
      </ZNKTouchableWrapper>
    </View>
  </>
);

const { color, spacing, typography } = appResources;
const styles = StyleSheet.create({
  statusBar: { backgroundColor: color.brandKarvelBlue },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    padding: spacing.m,
    backgroundColor: color.uiDarkPrimary,
  },
  text: { color: color.uiLightPrimary },
  title: { flex: 1 },
  close: { ...typography.title2, ...typography.weightRegular },
});
