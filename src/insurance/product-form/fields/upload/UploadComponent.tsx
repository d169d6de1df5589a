import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { FieldRow } from '@/form-kit/inputs/FieldRow';
import { PhotoPicker } from '@/insurance/shared/photos/PhotoPicker';
import { uploadComponentPhoto } from '@/insurance/shared/photos/photoUpload';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import type { PickedImage } from '@/platform/photoPicker';
import type { AppDispatch } from '@/shared/store/createAppStore';
import { UploadComponentItem, type UploadListener } from './UploadComponentItem';
import { createUploadItem, type UploadItem } from './UploadItem';

const IMAGE_LIMIT = 3000;
/** How long it reads that there are enough photos. */
const NOTICE_TIME = 3000;

interface UploadComponentProps {
  /** Tells the backend which question the photos answer. */
  id: string;
  value?: UploadItem[] | null;
  /** Changes what the form holds at that moment: photos come and arrive while others do. */
  changeItems: (change: (items: UploadItem[]) => UploadItem[]) => void;
  label: string;
  helper?: string;
  error?: string;
  maxFiles?: number;
  isEnabled?: boolean;
}

/** Photos from the camera or the gallery, each sent at once, one after another. */
export function UploadComponent({
  id,
  value,
  changeItems,
  label,
  helper,
  error,
  maxFiles = 1,
  isEnabled = false,
}: UploadComponentProps) {
  const dispatch = useDispatch<AppDispatch>();
  const items = value ?? [];
  const [isFull, setIsFull] = useState(false);
  const notice = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastTurn = useRef<Promise<void>>(Promise.resolve());
  /** The photos whose rows are there. */
  const waiting = useRef(new Set<string>());

  useEffect(() => {
    const ids = waiting.current;
    return () => {
      clearTimeout(notice.current);
      ids.clear();
    };
  }, []);

  const tellOfLimit = () => {
    clearTimeout(notice.current);
    setIsFull(true);
    notice.current = setTimeout(() => setIsFull(false), NOTICE_TIME);
  };

  const add = (photos: PickedImage[]) =>
    changeItems((held) => {
      const room = Math.max(0, maxFiles - held.length);
      if (photos.length > room) tellOfLimit();
      const added = photos.slice(0, room).map((photoResult) => createUploadItem({ photoResult }));
      return [...held, ...added];
    });

  const remove = ({ id: itemId }: UploadItem) => {
    waiting.current.delete(itemId);
    changeItems((held) => held.filter((item) => item.id !== itemId));
  };

  function upload(
    { id: itemId, photoResult }: UploadItem,
    { onStart, onProgress }: UploadListener,
  ) {
    waiting.current.add(itemId);
    const turn = lastTurn.current.then(async () => {
      if (!photoResult || !waiting.current.has(itemId)) return;
      onStart();
      const photo = await dispatch(uploadComponentPhoto(photoResult, { id }, onProgress));
      changeItems((held) => held.map((item) => (item.id === itemId ? { ...item, photo } : item)));
    });
    lastTurn.current = turn.catch(() => {});
    return turn;
  }

  const message = error || (isFull && getText(MAX_FILES, { max: maxFiles }));
  return (
    <FieldRow style={styles.field}>
      {label ? <ZNKText variant="title-3">{label}</ZNKText> : null}
      {helper ? (
        <ZNKText variant="ui-tiny" ink="secondary">
          {helper}
        </ZNKText>
      ) : null}
      {items.map((item, index) => (
        <UploadComponentItem
          key={item.id}
          title={`${label} (${index + 1})`}
          item={item}
          isEnabled={isEnabled}
          upload={upload}
          onDelete={() => remove(item)}
        />
      ))}
      <PhotoPicker
        room={maxFiles - items.length}
        onFull={tellOfLimit}
        onPick={add}
        cameraEnabled
        imageDimensionLimit={IMAGE_LIMIT}
        convertToJPG
      >
        {(open) => (
          <View style={styles.buttons}>
            <View style={styles.button}>
              <ZNKButton
                smartKey="ins_reusable_component_upload_browse"
                disabled={!isEnabled}
                onPress={open.gallery}
              />
            </View>
            <View style={styles.button}>
              <ZNKButton
                smartKey="ins_reusable_component_upload_take_a_photo"
                variant={ZNKButton.VARIANT.SECONDARY}
                disabled={!isEnabled}
                onPress={open.camera}
              />
            </View>
          </View>
        )}
      </PhotoPicker>
      {message ? (
        <ZNKText variant="ui-tiny" ink="alert" accessibilityLiveRegion="polite">
          {message}
        </ZNKText>
      ) : null}
    </FieldRow>
  );
}

const MAX_FILES = 'ins_reusable_component_upload_error_max_files';

const { spacing } = appResources;

const styles = StyleSheet.create({
  field: { marginTop: spacing.s },
  buttons: { flexDirection: 'row', gap: spacing.s, marginVertical: spacing.xs },
  button: { flex: 1 },
});
