import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { ConfirmationModal } from '@/shared/modals/ConfirmationModal';

interface MessageDialogProps extends Omit<ComponentProps<typeof ConfirmationModal>, 'content'> {
  message?: string;
}

/** A message with one or two buttons. In a column the secondary one stands on top. */
export const MessageDialog = ({ message, ...modal }: MessageDialogProps) => (
  <ConfirmationModal {...modal} content={<ZNKText style={styles.message}>{message}</ZNKText>} />
);

const styles = StyleSheet.create({
  message: {
    ...appResources.typography.uiSmall,
    color: appResources.color.uiDarkSecondary,
    marginBottom: appResources.spacing.xs,
  },
});
