import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import type { WidgetProps } from '../WidgetProps';
import { CardStrip } from './CardStrip';
import { CTACardMobile } from './CTACardMobile';
import { MobileSection } from './MobileSection';

/** Products side by side, which are swiped. One product alone isn't shown. */
export function CTACarouselMobile(props: WidgetProps) {
  const { items = [], style, onContentSeen, onContentClick, onNavigate } = props;
  const reported = useRef<unknown>(null);
  // A product may stand in the strip twice, so it is known by its place.
  const cards = items.map((item, place) => ({
    ...item,
    id: `${place}-${item.merchandisingId ?? ''}`,
  }));
  return (
    <MobileSection
      section={{ ...props, style: { properties: style?.properties } }}
      style={styles.section}
    >
      {cards.length > 1 && (
        <CardStrip
          section={props}
          items={cards}
          renderCard={(item, { width }) => (
            <CTACardMobile
              item={item}
              width={width}
              wrapperStyle={styles.card}
              onClick={() => onContentClick?.(item)}
              onNavigate={onNavigate}
            />
          )}
          onViewChange={([first]) => {
            if (!first || first.id === reported.current) return;
            reported.current = first.id;
            onContentSeen?.(first);
          }}
        />
      )}
    </MobileSection>
  );
}

const { spacing } = appResources;

const styles = StyleSheet.create({
  section: { width: '100%', marginBottom: spacing.m, paddingBottom: spacing.m },
  card: { flexGrow: 1 },
});
