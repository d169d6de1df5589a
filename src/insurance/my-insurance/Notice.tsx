import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';

interface NoticeProps {
  Picture?: ComponentType<PictureProps>;
  title?: string;
  text: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** Stands in place of a list of policies or claims, or below one. */
export const Notice = ({ Picture, title, text, children }: NoticeProps) => (
  <View style={styles.notice}>
    {Picture && <Picture width={168} height={112} />}
    {title && (
      <ZNKText variant="title-1" style={styles.centred}>
        {title}
      </ZNKText>
    )}
    <ZNKText variant="ui-small" ink="secondary" style={styles.centred}>
      {text}
    </ZNKText>
    {children}
  </View>
);

const { spacing } = appResources;

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.xl,
  },
  centred: { textAlign: 'center' },
});
