import { type ComponentType, type ReactNode, useState } from 'react';
import { CertificateRow } from '@/insurance/certificate/CertificateRow';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import type { TextKey } from '@/localisation/i18nFacade';
import { FullScreenModal } from '@/shared/modals/FullScreenModal';

interface ModalRowProps {
  Icon: ComponentType<PictureProps>;
  title: TextKey;
  onOpen?: () => void;
  /** Draws the page, which fills the screen. */
  children: (close: () => void) => ReactNode;
}

/** A row that opens a page above the certificate. */
export function ModalRow({ Icon, title, onOpen, children }: ModalRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  return (
    <>
      <CertificateRow Icon={Icon} title={title} onPress={open} />
      <FullScreenModal isVisible={isOpen} onCloseButtonPress={close}>
        {children(close)}
      </FullScreenModal>
    </>
  );
}
