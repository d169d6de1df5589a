import { type ComponentRef, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProfileCard } from '@/booking-form/StandardizedBookingForm';
import { AccountLines } from '@/insurance/claim/AccountLines';
import { ChevronRightIcon } from '@/kits/common/pictures/ChevronRightIcon';
import { DoneIcon } from '@/kits/common/pictures/DoneIcon';
import { PersonIcon } from '@/kits/common/pictures/PersonIcon';
import { appResources } from '@/kits/znk/theme/appResources';
import type { PayoutBankAccount } from './paymentRecords';

export interface PaymentPersonHandle {
  /** Whether there is an account. Otherwise the card shows that it is missing. */
  validate: () => boolean;
}

interface PaymentPersonProps {
  name?: string;
  account?: PayoutBankAccount;
  onPress: () => void;
  ref: Ref<PaymentPersonHandle>;
}

/** Somebody who gets money, and the account on which it goes. */
export function PaymentPerson({ name, account, onPress, ref }: PaymentPersonProps) {
  const card = useRef<ComponentRef<typeof ProfileCard>>(null);
  useImperativeHandle(
    ref,
    () => ({
      validate() {
        if (!account) card.current?.showError();
        return Boolean(account);
      },
    }),
    [account],
  );
  useEffect(() => {
    if (account) card.current?.removeError();
  }, [account]);

  return (
    <ProfileCard
      ref={card}
      title={name}
      leftIcon={account ? undefined : <PersonIcon accentColor={color.uiDarkSecondary} />}
      rightIcon={
        account ? (
          <DoneIcon accentColor={color.uiGreenPrimary} />
        ) : (
          <ChevronRightIcon accentColor={color.uiBluePrimary} />
        )
      }
      onPress={onPress}
      renderBottomView={() =>
        account && (
          <View style={styles.account}>
            <AccountLines account={account} />
          </View>
        )
      }
    />
  );
}

const { color, spacing } = appResources;

const styles = StyleSheet.create({
  account: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    backgroundColor: color.uiLightStain,
  },
});
