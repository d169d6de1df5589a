import { StyleSheet, View } from 'react-native';
import { UPLOAD_STATUS } from '@/cx/shared/cxConstants';
import { ClearIcon } from '@/kits/common/pictures/ClearIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface UploadStatusBoxProps {
  status: typeof UPLOAD_STATUS.SUCCESS | typeof UPLOAD_STATUS.ERROR;
  imageName: string;
  message?: string;
  onRemovePhoto: () => void;
}

const { border, color, spacing } = appResources;

const looks = {
  [UPLOAD_STATUS.SUCCESS]: {
    box: { backgroundColor: color.uiGreenLight, borderColor: color.uiGreenPrimary },
    message: { color: color.uiGreenDark },
  },
  [UPLOAD_STATUS.ERROR]: {
    box: { backgroundColor: color.uiRedLight, borderColor: color.uiRedPrimary },
    message: { color: color.uiRedDark },
  },
};

/** Names a photo, tells whether it has arrived, and lets it be taken back. */
export function UploadStatusBox({
  status,
  imageName,
  message,
  onRemovePhoto,
}: UploadStatusBoxProps) {
  const look = looks[status];
  return (
    <View style={[styles.box, look.box]}>
      <View style={styles.texts}>
        <ZNKText variant="ui-small">{imageName}</ZNKText>
        <ZNKText variant="ui-tiny" accessibilityLiveRegion="polite" style={look.message}>
          {message}
        </ZNKText>
      </View>
      <ZNKTouchableWrapper
        accessibilityLabel={getText('general_remove_accessibility_label', { name: imageName })}
        onPress={onRemovePhoto}
      >
        <View style={styles.remove}>
          <ClearIcon width={16} height={16} />
        </View>
      </ZNKTouchableWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderWidth: border.width.thick,
    borderRadius: border.radius.default,
  },
  texts: { flex: 1, paddingVertical: spacing.s, paddingLeft: spacing.s },
  remove: { padding: spacing.s },
});
