import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { isiOS } from '@/platform/operatingSystem';
import { permissionHandler } from '@/platform/permissionHandler';
import { useLatest } from '@/platform/useLatest';
import { PermissionExplanationDialog } from './PermissionExplanationDialog';

export interface PermissionRequesterHandle {
  openCamera(): void;
  openGallery(): void;
  openCall(): void;
}

interface PermissionRequesterProps {
  ref?: Ref<PermissionRequesterHandle>;
  children?: ReactNode;
  onOpenCamera?: () => void;
  onOpenGallery?: () => void;
  onOpenCall?: () => void;
  onDenyCall?: () => void;
  titleCameraPermission?: string;
  descriptionCameraPermission?: string;
  primaryButtonTextCamera?: string;
  secondaryButtonTextCamera?: string;
  titleGalleryPermission?: string;
  descriptionGalleryPermission?: string;
  primaryButtonTextGallery?: string;
  secondaryButtonTextGallery?: string;
  titleCallPermission?: string;
  descriptionCallPermission?: string;
  primaryButtonTextCall?: string;
  secondaryButtonTextCall?: string;
}

type PermissionKind = 'CAMERA' | 'GALLERY' | 'MICROPHONE';
type Callback = 'onOpenCamera' | 'onOpenGallery' | 'onOpenCall';

/** The system's own question is still closing when its answer comes. */
const DIALOG_DELAY = 500;

/** Asks for the permissions that taking a photo, picking one or calling needs, and explains a refusal. */
export function PermissionRequester({
  ref,
  children,
  onOpenCamera,
  onOpenGallery,
  onOpenCall,
  onDenyCall,
  titleCameraPermission,
  descriptionCameraPermission,
  primaryButtonTextCamera,
  secondaryButtonTextCamera,
  titleGalleryPermission,
  descriptionGalleryPermission,
  primaryButtonTextGallery,
  secondaryButtonTextGallery,
  titleCallPermission,
  descriptionCallPermission,
  primaryButtonTextCall,
  secondaryButtonTextCall,
}: PermissionRequesterProps) {
  const latest = useLatest({ onOpenCamera, onOpenGallery, onOpenCall, onDenyCall });
  const dialogs = {
    CAMERA: useSettingsDialog(),
    GALLERY: useSettingsDialog(),
    MICROPHONE: useSettingsDialog(),
  };

  function request([kind, ...furtherKinds]: PermissionKind[], callback: Callback) {
    const refuse = () => {
      if (kind === 'MICROPHONE') latest.current.onDenyCall?.();
    };
    permissionHandler.requestPermission(kind, {
      granted: () => {
        if (furtherKinds.length > 0) request(furtherKinds, callback);
        else latest.current[callback]?.();
      },
      denied: refuse,
      neverAskAgain: dialogs[kind].showSoon,
      error: refuse,
    });
  }

  useImperativeHandle(ref, () => ({
    openCamera: () => request(['CAMERA', 'GALLERY'], 'onOpenCamera'),
    openGallery: () => request(isiOS() ? ['GALLERY', 'CAMERA'] : ['GALLERY'], 'onOpenGallery'),
    openCall: () => request(['MICROPHONE'], 'onOpenCall'),
  }));

  return (
    <>
      {children}
      <PermissionExplanationDialog
        visibility={dialogs.CAMERA.isVisible}
        titleText={titleCameraPermission}
        descriptionText={descriptionCameraPermission}
        primaryButtonText={primaryButtonTextCamera}
        onPrimaryButtonPress={dialogs.CAMERA.openSettings}
        secondaryButtonText={secondaryButtonTextCamera}
        onSecondaryButtonPress={dialogs.CAMERA.hide}
      />
      <PermissionExplanationDialog
        visibility={dialogs.GALLERY.isVisible}
        titleText={titleGalleryPermission}
        descriptionText={descriptionGalleryPermission}
        primaryButtonText={primaryButtonTextGallery}
        onPrimaryButtonPress={dialogs.GALLERY.openSettings}
        secondaryButtonText={secondaryButtonTextGallery}
        onSecondaryButtonPress={dialogs.GALLERY.hide}
      />
      <PermissionExplanationDialog
        visibility={dialogs.MICROPHONE.isVisible}
        titleText={titleCallPermission}
        descriptionText={descriptionCallPermission}
        primaryButtonText={primaryButtonTextCall}
        onPrimaryButtonPress={dialogs.MICROPHONE.openSettings}
        secondaryButtonText={secondaryButtonTextCall}
        onSecondaryButtonPress={() => {
          dialogs.MICROPHONE.hide();
          onDenyCall?.();
        }}
      />
    </>
  );
}

function useSettingsDialog() {
  const [state, setState] = useState<'hidden' | 'due' | 'visible'>('hidden');

  useEffect(() => {
    if (state !== 'due') return undefined;
    const timer = setTimeout(() => setState('visible'), DIALOG_DELAY);
    return () => clearTimeout(timer);
  }, [state]);

  const hide = () => setState('hidden');
  return {
    isVisible: state === 'visible',
    showSoon: () => setState((current) => (current === 'visible' ? current : 'due')),
    hide,
    openSettings: () => {
      permissionHandler.handleOpenAppSettings();
      hide();
    },
  };
}
