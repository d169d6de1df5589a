import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { MerchandisingSectionItem } from '../MerchandisingSection';
import type { WidgetProps } from '../WidgetProps';
import { CardStrip, useCardWidth } from '../widgets/CardStrip';
import { MobileSection } from '../widgets/MobileSection';
import { splitHighlighted } from '../widgets/splitHighlighted';
import { useFilteredItems } from '../widgets/useFilteredItems';
import { CouponCard } from './CouponCard';

/** Coupons side by side, which are swiped. The first one may stand above them. */
export function CouponCarouselMobile(props: WidgetProps) {
  const { items, filters, onContentSeen, onContentClick } = props;
  const filtered = useFilteredItems(items, filters);
  const { activeFilter, underFilter } = filtered;
  const { fullWidth } = useCardWidth(props);
  const { highlighted, others } = splitHighlighted(props, filtered.activeItems);

  const card = {
    onContentClick: (item: MerchandisingSectionItem) => onContentClick?.(underFilter(item)),
    onNavigate: props.onNavigate,
    onCopyText: props.onCopyText,
  };
  return (
    <MobileSection section={props} filtered={filtered} hasPictureTitle style={styles.section}>
      {highlighted && (
        <CouponCard
          {...card}
          item={highlighted}
          width={fullWidth}
          wrapperStyle={styles.highlighted}
        />
      )}
      <CardStrip
        key={activeFilter}
        section={props}
        items={others}
        renderCard={(item, { width }) => (
          <CouponCard
            {...card}
            item={item}
            width={width}
            onContentSeen={() => onContentSeen?.(underFilter(item))}
            wrapperStyle={styles.card}
          />
        )}
      />
    </MobileSection>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  section: { width: '100%', paddingVertical: spacing.m },
  highlighted: { marginHorizontal: spacing.m, marginBottom: spacing.m },
  card: { flexGrow: 1 },
});
