import { Fragment, type ReactElement } from 'react';
import { Swiper, type SwiperProps } from '@/kits/common/scroll/Swiper';
import { useTheme } from '../theme/ThemeContext';
import { ensureInRange } from './ensureInRange';

interface ZNKCarouselProps<Item> extends Omit<SwiperProps, 'children'> {
  data?: readonly Item[];
  renderItem?: (item: Item, index: number, list: readonly Item[]) => ReactElement;
  initialIndex?: number;
}

/** Pages through a list of items. */
export function ZNKCarousel<Item>({
  data,
  renderItem,
  initialIndex = 0,
  ...rest
}: ZNKCarouselProps<Item>) {
  const { tintPrimary, lightSecondary } = useTheme();
  if (!data || !renderItem) return null;
  return (
    <Swiper
      activeDotColor={tintPrimary}
      dotColor={lightSecondary}
      paginationStyle={{ marginBottom: -18 }}
      index={ensureInRange(initialIndex, 0, data.length - 1)}
      {...rest}
    >
      {data.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place in the list
        <Fragment key={index}>{renderItem(item, index, data)}</Fragment>
      ))}
    </Swiper>
  );
}
