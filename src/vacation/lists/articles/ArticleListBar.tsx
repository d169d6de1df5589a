import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineIcon } from '@/kits/common/pictures/LineIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';

interface ArticleListBarProps {
  isFiltered: boolean;
  /** Without it the articles can't be filtered. */
  onFilterPress?: () => void;
  /** Without it there is no such button. */
  onSortPress?: () => void;
}

/** Under the list: leads to its sorting and its filter. */
export const ArticleListBar = ({ isFiltered, onFilterPress, onSortPress }: ArticleListBarProps) => (
  <View style={[styles.bar, { height: getArticleListBarHeight() }]}>
    {onSortPress && (
      <>
        <BarButton text={getText('vacation_articles_sort_button')} onPress={onSortPress}>
          <LineIcon path={ARROWS} width={16} height={16} accentColor={color.uiBluePrimary} />
        </BarButton>
        <View style={styles.border} />
      </>
    )}
    <BarButton text={getText('vacation_articles_filter_button')} onPress={onFilterPress}>
      {isFiltered ? (
        <View testID="filter-is-set">
          <LineIcon
            path={FUNNEL}
            isFilled
            width={16}
            height={16}
            accentColor={color.uiBluePrimary}
          />
        </View>
      ) : (
        <LineIcon path={FUNNEL} width={18} height={18} accentColor={color.uiBluePrimary} />
      )}
    </BarButton>
  </View>
);

export const getArticleListBarHeight = () => (ZNKUtil.isIphoneX() ? 64 : 40);

interface BarButtonProps {
  text: string;
  onPress?: () => void;
  children: ReactElement;
}

const BarButton = ({ text, onPress, children }: BarButtonProps) => (
  <ZNKTouchableWrapper disabled={!onPress} onPress={onPress}>
    <View style={styles.button}>
      <View>{children}</View>
      <ZNKText variant="title-3" ink="primary-interactive" numberOfLines={1} style={styles.text}>
        {text}
      </ZNKText>
    </View>
  </ZNKTouchableWrapper>
);

const ARROWS = 'M8 4v16M4 16l4 4 4-4M16 20V4M12 8l4-4 4 4';
const FUNNEL = 'M4 5h16l-6 7v7l-4-2v-5z';

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: border.width.thick,
    borderTopColor: color.borderSubtle,
    backgroundColor: color.uiLightPrimary,
  },
  border: { width: 1, height: 40, backgroundColor: color.borderSubtle },
  button: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.xs,
  },
  text: { flexShrink: 1 },
});
