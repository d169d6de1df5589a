import { StyleSheet, View } from 'react-native';
import type { ArticlePageData } from '@/article-kit/ArticlePageData';
import { ZNKText } from '@/kits/znk';
import { ZNKUtil } from '@/kits/znk/support/ZNKUtil';
import { appResources } from '@/kits/znk/theme/appResources';
import { isAndroid } from '@/platform/operatingSystem';
import { ContextualMenuButton } from '@/shared/contextualMenu/ContextualMenuButton';
import { LegacyHeaderBackButton } from '@/shared/navigation/headers/LegacyHeaderBackButton';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import {
  HEADER_TYPE_APP_BAR,
  HEADER_TYPE_DEFAULT,
  HEADER_TYPE_NONE,
  LAYOUT_WEBVIEW,
} from './articleConstants';

interface ArticleNavigationHeaderProps {
  pageData: Pick<ArticlePageData, 'headerType' | 'pageTitle'>;
  layout?: string;
}

/** A blue bar with the title, or buttons that float over the article. */
export function ArticleNavigationHeader({
  pageData: { headerType, pageTitle = '' },
  layout,
}: ArticleNavigationHeaderProps) {
  const navigation = useNavigationCompat();
  const isBar = headerType === HEADER_TYPE_APP_BAR;
  const hasPicture = headerType === HEADER_TYPE_DEFAULT;
  const isOnPage = !isBar && !hasPicture;
  const hasMenu = layout !== LAYOUT_WEBVIEW || headerType !== HEADER_TYPE_NONE;
  return (
    <>
      {!hasPicture && <View style={styles.statusBar} />}
      <View pointerEvents="box-none" style={[styles.row, isBar ? styles.bar : styles.floating]}>
        <View>
          {isOnPage && <View style={[styles.disc, styles.behindArrow]} />}
          <LegacyHeaderBackButton onPress={() => navigation.goBack()} />
        </View>
        {isBar && (
          <ZNKText
            accessibilityRole="header"
            ink="white"
            numberOfLines={1}
            style={[styles.title, !isAndroid() && styles.centred]}
          >
            {pageTitle}
          </ZNKText>
        )}
        {hasMenu && (
          <View>
            {isOnPage && <View style={styles.disc} />}
            <ContextualMenuButton navigation={navigation} />
          </View>
        )}
      </View>
    </>
  );
}

const { color, opacity, typography } = appResources;
const DISC_SIZE = 36;

const styles = StyleSheet.create({
  statusBar: { height: ZNKUtil.getStatusBarHeight(), backgroundColor: color.brandKarvelBlue },
  row: {
    height: ZNKUtil.getNavBarHeight(),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  bar: { backgroundColor: color.brandKarvelBlue },
  floating: {
    position: 'absolute',
    top: ZNKUtil.getStatusBarHeight(),
    left: 0,
    right: 0,
    zIndex: 2,
  },
  /** Lets the white signs be seen on a white page. */
  disc: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 6,
    width: DISC_SIZE,
    height: DISC_SIZE,
    marginVertical: 'auto',
    borderRadius: DISC_SIZE / 2,
    backgroundColor: opacity.translucent(color.uiDarkPrimary),
  },
  /** The arrow doesn't stand in the middle of its button. */
  behindArrow: { left: 10 },
  title: { flex: 1, ...typography.weightMedium },
  centred: { textAlign: 'center' },
});
