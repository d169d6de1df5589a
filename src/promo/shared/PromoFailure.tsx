import { useEffect, useState } from 'react';
import { isPhoneConnected } from '@/platform/isPhoneConnected';
import { PromoErrorView } from './PromoErrorView';

/** Promotions could not be had: because the phone isn't connected, or for another reason. */
export function PromoFailure({ onRetry }: { onRetry: () => void }) {
  const [isConnected, setIsConnected] = useState<boolean>();
  useEffect(() => {
    isPhoneConnected().then(setIsConnected);
  }, []);
  const reason = isConnected ? 'SERVER_ERROR' : 'NETWORK_ERROR';
  return (
    <PromoErrorView errorState={isConnected === undefined ? undefined : reason} onRetry={onRetry} />
  );
}
