/*
 * Passes a booking to a view of the host, together with the entry point in the form each system
 * takes. iOS gets it as text, Android as a parsed value, and other systems get none.
 */
import { useMemo } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { appResources } from '@/kits/znk/theme/appResources';
import { nativeView } from '@/platform/nativeView';
import { isAndroid, isiOS } from '@/platform/operatingSystem';
import type { Itinerary } from './fetchItinerary';
import type { OpenedItinerary } from './itineraryBridge';

interface BookingDetailsPriceProps extends Pick<OpenedItinerary, 'entryPoint'> {
  /** As the host gave it. */
  itinerary: Itinerary;
}

/** What a booking costs, which the host draws. */
export function BookingDetailsPrice({ itinerary, entryPoint }: BookingDetailsPriceProps) {
  const BookingPrice = nativeView<{ data: object; style: ViewProps['style'] }>(
    'BookingDetailPrice',
  );
  // Keeps the same object while both props are the same, so a mere re-render hands the view no new
  // data.
  const data = useMemo(
    () => ({ itinerary, entryPoint: toNativeEntryPoint(entryPoint) }),
    [itinerary, entryPoint],
  );
  return <BookingPrice data={data} style={styles.price} />;
}

function toNativeEntryPoint(entryPoint: unknown): unknown {
  const text = String(entryPoint);
  if (isiOS()) return text;
  if (!isAndroid()) return undefined;
  // The text '{"a":1}' becomes that record, while 'x' isn't JSON and becomes { entryPoint: 'x' }.
  try {
    return JSON.parse(text);
  } catch {
    return { entryPoint: text };
  }
}

const styles = StyleSheet.create({ price: { marginTop: appResources.spacing.m } });
