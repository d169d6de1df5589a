import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DeleteIcon } from '@/kits/common/pictures/DeleteIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { RefreshIcon } from '@/kits/common/pictures/RefreshIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';
import { CdnImage } from '@/shared/images/CdnImage';
import type { UploadItem } from './UploadItem';
import { UploadProgressBar } from './UploadProgressBar';

const { color, spacing, border } = appResources;

type Stage = 'queued' | 'uploading' | 'failed' | 'done';

const looks: Record<Stage, { text: TextKey; barColor: string }> = {
  queued: { text: 'ins_reusable_component_upload_queued', barColor: color.uiBlueDark },
  uploading: { text: 'ins_reusable_component_upload_uploading', barColor: color.uiBlueDark },
  failed: { text: 'ins_reusable_component_upload_failed', barColor: color.uiRedPrimary },
  done: { text: 'ins_reusable_component_upload_success', barColor: color.uiGreenSecondary },
};

/** What an upload tells on its way. */
export interface UploadListener {
  onStart: () => void;
  /** In per cent. */
  onProgress: (progress: number) => void;
}

interface UploadComponentItemProps {
  title: string;
  item: UploadItem;
  isEnabled: boolean;
  /** Sends the photo when its turn has come. */
  upload: (item: UploadItem, listener: UploadListener) => Promise<void>;
  onDelete: () => void;
}

/** One photo, which is sent as soon as it is there. */
export function UploadComponentItem({
  title,
  item,
  isEnabled,
  upload,
  onDelete,
}: UploadComponentItemProps) {
  const [stage, setStage] = useState<Stage>(item.photo ? 'done' : 'queued');
  const [progress, setProgress] = useState(item.photo ? 100 : 0);
  /** Stays while another try waits for its turn. */
  const [hasFailed, setHasFailed] = useState(false);

  async function send() {
    setStage('queued');
    setProgress(0);
    const onStart = () => {
      setStage('uploading');
      setHasFailed(false);
    };
    try {
      await upload(item, { onStart, onProgress: setProgress });
      setStage('done');
    } catch {
      setStage('failed');
      setHasFailed(true);
    }
    setProgress(100);
  }

  const sendNew = useEffectEvent(() => {
    if (!item.photo) send();
  });
  useEffect(() => sendNew(), []);

  const { text, barColor } = looks[stage];
  const uri = item.photoResult?.imageAbsolutePath ?? item.photo?.url;
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <CdnImage source={{ uri }} resizeMode="cover" style={styles.preview} />
        <View style={styles.texts}>
          <ZNKText variant="ui-small" numberOfLines={1}>
            {title}
          </ZNKText>
          <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={1}>
            {getText(text)}
          </ZNKText>
        </View>
        {isEnabled && (stage === 'done' || hasFailed) && (
          <ItemButton
            Icon={DeleteIcon}
            color={color.uiRedPrimary}
            label={`${getText('ins_venaro_rencana_aksi_beneficiary_delete')}, ${title}`}
            onPress={onDelete}
          />
        )}
        {isEnabled && hasFailed && (
          <ItemButton
            Icon={RefreshIcon}
            color={color.uiDarkSecondary}
            label={`${getText('ins_error_section_retry_text')}, ${title}`}
            onPress={() => {
              if (stage === 'failed') send();
            }}
          />
        )}
      </View>
      <UploadProgressBar
        progressBarColor={barColor}
        currentPercentage={progress}
        showPercentage={false}
      />
    </View>
  );
}

interface ItemButtonProps {
  Icon: ComponentType<PictureProps>;
  color: string;
  label: string;
  onPress: () => void;
}

const ItemButton = ({ Icon, color: accentColor, label, onPress }: ItemButtonProps) => (
  <ZNKTouchableWrapper accessibilityLabel={label} onPress={onPress}>
    <View style={styles.button}>
      <Icon width={24} height={24} accentColor={accentColor} />
    </View>
  </ZNKTouchableWrapper>
);

const styles = StyleSheet.create({
  item: { marginVertical: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing.xs },
  preview: {
    width: 48,
    height: 48,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightNeutral,
  },
  texts: { flex: 1, marginHorizontal: spacing.s },
  button: { padding: spacing.xs },
});
