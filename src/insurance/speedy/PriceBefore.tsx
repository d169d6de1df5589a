import { KZText } from '@/kits/kz';

/** What something cost before a discount. */
export const PriceBefore = ({ children }: { children?: string }) =>
  children ? (
    <KZText ink="KZStyleTextInkMuted" style={{ textDecorationLine: 'line-through' }}>
      {children}
    </KZText>
  ) : null;
