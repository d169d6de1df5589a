import { Children, type ComponentType, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import type { PictureProps } from '@/kits/common/pictures/PictureProps';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText, type TextKey } from '@/localisation/i18nFacade';

interface CertificateRowProps {
  Icon: ComponentType<PictureProps>;
  title: TextKey;
  /** Stands under the title. */
  children?: ReactNode;
  onPress: () => void;
}

/** Leads from a certificate to something more. */
export const CertificateRow = ({ Icon, title, children, onPress }: CertificateRowProps) => (
  <ZNKTouchableWrapper onPress={onPress}>
    <View style={styles.row}>
      <Icon accentColor={color.uiBluePrimary} />
      <View style={styles.texts}>
        <ZNKText style={styles.title}>{getText(title)}</ZNKText>
        {children}
      </View>
      <ChevronRightIcon accentColor={color.uiBluePrimary} />
    </View>
  </ZNKTouchableWrapper>
);

/** Rows below each other, with a line between any two. */
export const RowList = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).map((row, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: rows stay in their order
    <Fragment key={index}>
      {index > 0 && <View style={styles.divider} />}
      {row}
    </Fragment>
  ));

const ICON_SIZE = 24;
const { border, color, spacing, typography } = appResources;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  title: typography.title3,
  divider: {
    height: border.width.thin,
    marginLeft: spacing.m + ICON_SIZE + spacing.s,
    backgroundColor: color.uiLightSecondary,
  },
  texts: { flex: 1, gap: spacing.xxs },
});
