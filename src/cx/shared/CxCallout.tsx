import { KZCallout, KZPrimitives } from '@/kits/kz';

interface CxCalloutProps {
  title?: string;
  message?: string;
  rounded?: boolean;
  testID?: string;
}

/** The blue notice of customer service. */
export function CxCallout({ rounded = false, ...texts }: CxCalloutProps) {
  const borderRadius = rounded ? KZPrimitives.KZBorder.radius.default : 0;
  return <KZCallout type="BLUE" style={{ borderRadius }} {...texts} />;
}
