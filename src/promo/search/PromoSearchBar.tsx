import { useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { inertWhile } from '@/kits/common/inert';
import { SearchIcon } from '@/kits/common/pictures/SearchIcon';
import { PressArea } from '@/kits/common/press/PressArea';
import { useAnimatedTowards } from '@/kits/common/press/useAnimatedTowards';
import { useKZTheme } from '@/kits/kz';
import { ZNKInputField, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { isAndroid } from '@/platform/operatingSystem';
import { PromoBackButton } from '@/promo/shared/PromoBackButton';
import { PromoHeader } from '@/promo/shared/PromoHeader';
import { usesKeyboard } from './usesKeyboard';

interface PromoSearchBarProps {
  query: string;
  autoFocus?: boolean;
  /** Whether the page shows what was found. */
  hasResults: boolean;
  onQueryChange: (query: string) => void;
  /** True when the field is focused, false when the search is cancelled. */
  onSearchingChange: (isSearching: boolean) => void;
}

/** While somebody searches, "Cancel" has the place of the back button. */
export function PromoSearchBar({
  query,
  autoFocus,
  hasResults,
  onQueryChange,
  onSearchingChange,
}: PromoSearchBarProps) {
  const [isSearching, setIsSearching] = useState(false);
  const [wasSearching, setWasSearching] = useState(false);
  const backButton = useRef<View>(null);
  const cancelButton = useRef<View>(null);
  const isFocusLost = useRef(false);
  const progress = useAnimatedTowards(isSearching ? 1 : 0, {
    duration: 300,
    onArrive() {
      setWasSearching(isSearching);
      if (isFocusLost.current && !usesKeyboard()) backButton.current?.focus();
      isFocusLost.current = false;
    },
  });
  /** The second tap of a double tap meets what has just come under the finger. */
  const isAtRest = isSearching === wasSearching;
  const between = (resting: string, searching: string) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [resting, searching] });
  const change = (next: boolean) => {
    setIsSearching(next);
    onSearchingChange(next);
  };

  return (
    <PromoHeader>
      <Animated.View
        {...inertWhile(isSearching)}
        style={[styles.back, { width: between('15%', '0%') }]}
      >
        <PromoBackButton ref={backButton} />
      </Animated.View>
      <Animated.View
        pointerEvents={isAtRest || isSearching ? 'auto' : 'none'}
        style={[styles.place, { width: between('80%', '77.5%') }]}
      >
        <View style={styles.box}>
          <SearchIcon width={16} height={16} accentColor={color.uiDarkSecondary} />
          <View style={styles.field}>
            <ZNKInputField
              value={query}
              autoFocus={autoFocus}
              onChangeText={onQueryChange}
              onFocus={() => change(true)}
              accessibilityLabel={getText('promo_landing_search_placeholder')}
              placeholder={getText('promo_search_placeholder')}
              placeholderTextColor={useKZTheme().KZComponents.KZStyleTextInkSecondaryInvert}
              // An Android keyboard offers no words of its own for such a text.
              keyboardType={isAndroid() ? 'visible-password' : 'default'}
              returnKeyType="done"
            />
          </View>
        </View>
      </Animated.View>
      <Animated.View
        // On its way in it still lies outside the bar, and a browser scrolls to what gets the focus.
        {...inertWhile(!(isSearching && isAtRest))}
        style={[styles.cancel, { marginLeft: between('20%', '0%') }]}
      >
        <PressArea
          ref={cancelButton}
          accessibilityRole="button"
          hitSlop={spacing.xs}
          onPress={() => {
            // It leaves, and takes the keyboard's focus along. Results come next in order, and past the field,
            // which would hide them.
            isFocusLost.current = !hasResults && usesKeyboard();
            // A busy browser would take it only after the back button has come.
            if (isFocusLost.current) cancelButton.current?.blur();
            change(false);
            Keyboard.dismiss();
          }}
        >
          <ZNKText variant="ui-small" ink="white" numberOfLines={1}>
            {getText('promo_search_cancel')}
          </ZNKText>
        </PressArea>
      </Animated.View>
    </PromoHeader>
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  back: { overflow: 'hidden' },
  place: { justifyContent: 'center', paddingLeft: spacing.xs },
  box: {
    height: 40,
    maxHeight: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: color.uiLightPrimary,
  },
  /** Its line lies outside the box. */
  field: { flex: 1, top: 2 },
  cancel: { width: '22.5%', alignItems: 'center', justifyContent: 'center' },
});
