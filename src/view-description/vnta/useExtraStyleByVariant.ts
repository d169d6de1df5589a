/*
 * Turns the name of a look into style overrides built from the current theme. The result is keyed
 * by component name, then split into `styleSheet` and `styleSheetGroup`, the form in which
 * `withExtraStyle` reads it and lays it over a node's own styles. Its identity matters as much as
 * its content, because `withExtraStyle` memoizes on the entry it finds there.
 */
import { useMemo } from 'react';
import { useKZTheme } from '@/kits/kz';
import type { ViewDescriptionProps } from '@/platform/viewDescription/types';

export type ExtraStyle = NonNullable<ViewDescriptionProps['extraStyle']>;

/**
 * React Native lets a specific margin beat a general one, so `margin: 0` alone would leave a
 * node's `marginLeft: 8` in place. Each key has to be zeroed.
 */
const noMargins = {
  margin: 0,
  marginHorizontal: 0,
  marginVertical: 0,
  marginTop: 0,
  marginBottom: 0,
  marginLeft: 0,
  marginRight: 0,
};

type Theme = ReturnType<typeof useKZTheme>;

/** What each look lays over the styles of a description's nodes, by the name of their component. */
function createExtraStyles({ KZPrimitives, KZComponents }: Theme): Record<string, ExtraStyle> {
  const { KZTypography, KZSize } = KZPrimitives;
  // The colour comes last, so it replaces one that the typography may carry.
  const inInk = (typography: object) => ({
    ...typography,
    color: KZComponents.KZStyleTextInkPrimary,
  });

  const previewList = {
    styleSheetGroup: { row: { marginLeft: 0 }, text: inInk(KZTypography.paragraphSmall) },
  };
  const trayList = {
    styleSheetGroup: { row: { marginLeft: 0 }, text: inInk(KZTypography.paragraphNormal) },
  };
  const trayGap = { marginBottom: KZSize.sm };
  // The unordered list of `detail-set` extends this with a marker width of a quarter of the font
  // size, 4 for 16. It spreads the inner `styleSheetGroup` too, since a bare replacement would
  // lose `container`, `row` and `text`.
  const detailList = {
    styleSheet: noMargins,
    styleSheetGroup: {
      container: noMargins,
      row: noMargins,
      text: inInk(KZTypography.paragraphNormal),
    },
  };

  // The outer keys are the accepted values of `variant`; the inner ones must equal the names
  // passed to `withExtraStyle`, or the entry has no effect.
  return {
    'preview-set': {
      Title: { styleSheet: inInk(KZTypography.paragraphSmallEm) },
      Paragraph: { styleSheetGroup: { text: inInk(KZTypography.paragraphSmall) } },
      UnorderedList: previewList,
      OrderedList: previewList,
    },
    'detail-tray-set': {
      Title: {
        styleSheet: inInk(KZTypography.paragraphNormalEm),
        styleSheetGroup: { container: trayGap },
      },
      Paragraph: {
        styleSheetGroup: { container: trayGap, text: inInk(KZTypography.paragraphNormal) },
      },
      Image: { styleSheetGroup: { container: trayGap } },
      UnorderedList: trayList,
      OrderedList: trayList,
    },
    'detail-set': {
      Title: {
        styleSheet: inInk(KZTypography.titleSmall),
        styleSheetGroup: { container: { ...noMargins, marginBottom: KZSize.xs } },
      },
      Paragraph: {
        styleSheetGroup: { container: noMargins, text: inInk(KZTypography.paragraphNormal) },
      },
      Image: {
        styleSheetGroup: {
          container: {
            marginTop: KZSize.sm,
            marginBottom: KZSize.sm,
            marginLeft: KZSize.sm,
            marginRight: KZSize.sm,
          },
        },
      },
      UnorderedList: {
        ...detailList,
        styleSheetGroup: {
          ...detailList.styleSheetGroup,
          pointContainer: { width: KZTypography.paragraphNormal.fontSize / 4 },
        },
      },
      OrderedList: detailList,
      VerticalContainer: { styleSheetGroup: { container: noMargins } },
    },
  };
}

/**
 * One shared record, so that an unknown look doesn't yield a new object on each call.
 */
const NO_EXTRA_STYLE: ExtraStyle = {};

/** The styles of a look, the same record for as long as the look and the theme stay. */
export function useExtraStyleByVariant(variant = ''): ExtraStyle {
  const theme = useKZTheme();
  const { KZPrimitives, KZComponents } = theme;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the theme is a new record each time.
  return useMemo(() => {
    const extraStyles = createExtraStyles(theme);
    // `hasOwn` keeps a variant such as "constructor" from finding a member inherited from
    // `Object.prototype`.
    return Object.hasOwn(extraStyles, variant) ? extraStyles[variant] : NO_EXTRA_STYLE;
  }, [variant, KZPrimitives, KZComponents]);
}
