import { useState } from 'react';
import { View } from 'react-native';
import { type KZInputFieldProps, KZInputField as Newer } from '@/kits/kz/components/KZInputField';
import { inEarlierEdition } from '../theme/inEarlierEdition';
import { KZPrimitives } from '../theme/KZPrimitives';

const { KZSize, KZTypography } = KZPrimitives;

const InputField = inEarlierEdition(Newer);

/** Begins with `value` and then keeps its own text. */
export function KZInputField({ value, onChangeText, ...rest }: KZInputFieldProps) {
  const [text, setText] = useState(value ?? '');
  const change = (next: string) => {
    setText(next);
    onChangeText?.(next);
  };
  const hasMessage = Boolean(rest.error || rest.caption);
  return (
    // What lies below stays where it is when a message comes.
    <View style={!hasMessage && { paddingBottom: KZSize.xs + KZTypography.uiSmall.lineHeight }}>
      <InputField {...rest} value={text} onChangeText={change} />
    </View>
  );
}
