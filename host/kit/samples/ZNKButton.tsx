/*
 * Shows the button in its variants and sizes, with icons, and in a loading state that ends by
 * itself. Variants and sizes are read from the component's own tables, so a new one gets its
 * sample without a change here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CloseIcon } from '@/kits/common/pictures/CloseIcon';
import { ZNKButton } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

const { VARIANT, SIZE } = ZNKButton;
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 4 } as const;
/**
 * The same layout on a dark ground, picked for variants whose value ends in 'white', which would
 * hardly show on a pale page.
 */
const dark = { ...row, backgroundColor: '#354148' };

/**
 * The button takes an icon as a component, not as an element, so the colour is bound here. Defined
 * outside the render, it keeps one identity and is not remounted.
 */
const LightCross = () => <CloseIcon accentColor="white" />;

/**
 * Holds its own state, so a press renders this button again and not the whole page of samples.
 */
function LoadingButton() {
  const [isLoading, setIsLoading] = useState(false);
  // Loading begins with the press and is cleared by the timer 2000 ms later.
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 2000);
  };
  return <ZNKButton text={sampleTexts().word} loading={isLoading} onPress={load} />;
}

export default function ButtonSamples() {
  const { word, title } = sampleTexts();
  return (
    <>
      {Object.values(VARIANT).map((variant) => (
        <Sample key={variant} label={`${variant}: active, disabled, loading`}>
          <View style={variant.endsWith('white') ? dark : row}>
            <ZNKButton variant={variant} text={word} />
            <ZNKButton variant={variant} text={word} disabled />
            <ZNKButton variant={variant} text={word} loading />
          </View>
        </Sample>
      ))}
      <Sample label="sizes">
        <View style={row}>
          {Object.values(SIZE).map((size) => (
            <ZNKButton key={size} size={size} text={word} />
          ))}
        </View>
      </Sample>
      <Sample label="loads for two seconds when it is pressed">
        <View style={row}>
          <LoadingButton />
        </View>
      </Sample>
      <Sample label="icons: before, after, alone; as wide as the screen">
        <View style={row}>
          <ZNKButton.IconStart Icon={LightCross} text={word} />
          <ZNKButton.IconEnd Icon={LightCross} text={word} />
          <ZNKButton.Icon Icon={CloseIcon} variant="floating" accessibilityLabel={word} />
        </View>
        <ZNKButton text={`${title}, ${title}, ${title}`} />
      </Sample>
    </>
  );
}
