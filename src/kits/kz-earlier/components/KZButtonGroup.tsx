import {
  type KZButtonGroupProps,
  KZButtonGroup as Newer,
} from '@/kits/kz/components/KZButtonGroup';
import { inEarlierEdition } from '../theme/inEarlierEdition';

const ButtonGroup = inEarlierEdition(Newer);

export const KZButtonGroup = <Value extends string | number>(
  props: Omit<KZButtonGroupProps<Value>, 'testID'>,
) => <ButtonGroup {...props} testID="kz-buttongroup" />;
