import { type ComponentRef, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type BookingAccessor,
  ProfileCard,
  type ProfileCardPropsType,
} from '@/booking-form/StandardizedBookingForm';
import type { InsuranceBookingPageSpec } from '@/insurance/shared/insuranceSpecs';
import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { PlusIcon } from '@/kits/common/pictures/PlusIcon';
import { ZNKSnackbarContainer, ZNKText } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { useNavigationCompat } from '@/shared/navigation/navigationCompat';
import type { AddOnPageParams } from './AddOnPage';
import { AddOnSummary } from './AddOnSummary';
import type { AddOnWidgetProps } from './AddOnWidgetProps';
import { type AddOnEntry, readAddOn, storeAddOn } from './addOnEntry';

const { color, spacing } = appResources;

interface AddOnEntryCardProps<Display, Payload, Params extends AddOnPageParams<Payload>>
  extends AddOnWidgetProps {
  entry: AddOnEntry<Display, Payload, Params>;
}

/**
 * Stands on the booking form for an add-on that has a page of its own. A press opens the page, what that hands back is
 * stored, and from then on the card sums it up:
 *
 *     export const InsurancePhotosAddOnCard = (props: AddOnWidgetProps) => (
 *       <AddOnEntryCard {...props} entry={photosEntry} />
 *     );
 */
export function AddOnEntryCard<Display, Payload, Params extends AddOnPageParams<Payload>>({
  entry,
  ref,
  ...props
}: AddOnEntryCardProps<Display, Payload, Params>) {
  const navigation = useNavigationCompat();
  const markedCard = useRef<ComponentRef<typeof ProfileCard>>(null);
  const { bookingProductSpec } = navigation.getParam<Partial<BookingAccessor>>(
    'bookingAccessor',
    {},
  );
  const addOn = readAddOn(
    entry,
    props,
    bookingProductSpec?.insuranceBookingPageSpec as InsuranceBookingPageSpec | undefined,
  );
  const { payload, bookingPageSpec } = addOn;
  const fault = entry.findFault(addOn);
  const note = entry.getNote?.(addOn);

  useImperativeHandle(
    ref,
    () => ({
      validate() {
        if (fault) markedCard.current?.showError(getText(fault));
        return !fault;
      },
    }),
    [fault],
  );
  useEffect(() => {
    if (!fault) markedCard.current?.removeError();
  }, [fault]);

  const open = () => {
    const obstacle = entry.findObstacle?.(addOn);
    if (obstacle) {
      ZNKSnackbarContainer.show({
        variant: ZNKSnackbarContainer.VARIANT.SUBTLE_WARNING,
        message: getText(obstacle),
        position: 'bottom',
        duration: 3000,
      });
      return;
    }
    const { productType, productSubType } = bookingPageSpec;
    const common: AddOnPageParams<Payload> = {
      productType,
      productSubType,
      setAddOnSpec: (result) => storeAddOn(entry, props, result),
    };
    navigation.push(entry.route, { ...entry.getParams(addOn), ...common } as Params);
  };

  const listCards = (): ProfileCardPropsType[] => {
    if (payload === undefined) {
      const { Icon, title } = entry.describeEmpty(addOn);
      return [
        {
          title,
          leftIcon: <Icon accentColor={color.uiLightSecondary} />,
          rightIcon: <PlusIcon accentColor={color.uiBluePrimary} />,
        },
      ];
    }
    return [entry.describeFilled({ ...addOn, payload })].flat().map(({ summary, ...texts }) => ({
      ...texts,
      rightIcon: <DoneIcon accentColor={color.uiGreenPrimary} />,
      renderBottomView: () => summary && <AddOnSummary>{summary}</AddOnSummary>,
    }));
  };

  return (
    <View style={styles.cards}>
      {note && (
        <ZNKText variant="ui-small" ink="secondary" style={styles.note}>
          {getText(note)}
        </ZNKText>
      )}
      {listCards().map((card, index) => (
        <ProfileCard
          // biome-ignore lint/suspicious/noArrayIndexKey: the first keeps its mark when it is filled.
          key={index}
          {...card}
          {...(index === 0 && { ref: markedCard, smartKey: entry.smartKey })}
          onPress={open}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { marginHorizontal: spacing.xs, gap: spacing.s },
  note: { marginHorizontal: spacing.xs },
});
