/*
 * Shows two sections in a frame of fixed height, where the upper one holds a text field and the
 * lower one a submit button. Before moving down, the pull view can ask a guard that depends on the
 * field. Both render functions receive the pulling state, which changes the button's text, and a
 * function that scrolls to the other section.
 */
import { useState } from 'react';
import { Animated, StyleSheet, TextInput, View } from 'react-native';
import { useShake } from '@/kits/common/motion/useShake';
import { PullSectionsView } from '@/kits/common/scroll/PullSectionsView';
import { ZNKButton, ZNKText } from '@/kits/znk';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

/** A form whose second half opens once the first one is filled in. */
export default function PullSectionsViewSamples() {
  const { title, paragraph } = sampleTexts();
  const [name, setName] = useState('');
  // `shake` starts the motion and `shakeStyle` carries it, so the style has to be on the view
  // around the field for the shake to be seen.
  const { shake, shakeStyle } = useShake();
  // Not a pure check: an empty name also starts the shake, so calling it during render would set
  // the field moving. Any non-empty text passes, even a single space.
  const isNameGiven = () => {
    if (!name) shake();
    return name !== '';
  };
  return (
    <Sample label="an empty field shakes and keeps the lower section closed">
      <View style={styles.screen}>
        <PullSectionsView
          isScrollToBelowEnabled={isNameGiven}
          renderAboveView={({ isPulling, scrollToBelow }) => (
            <View style={styles.section}>
              <Animated.View style={shakeStyle}>
                <TextInput
                  accessibilityLabel={title}
                  value={name}
                  onChangeText={setName}
                  style={styles.field}
                />
              </Animated.View>
              <ZNKText>{paragraph}</ZNKText>
              <ZNKText>{paragraph}</ZNKText>
              <ZNKText>{paragraph}</ZNKText>
              <ZNKButton text={isPulling ? 'Let go' : 'Continue'} onPress={scrollToBelow} />
            </View>
          )}
          renderBelowView={({ isPulling, scrollToAbove }) => (
            <View style={styles.section}>
              <ZNKButton text={isPulling ? 'Let go' : 'Back to the top'} onPress={scrollToAbove} />
              <ZNKText>{paragraph}</ZNKText>
              <ZNKButton text="Submit" onPress={() => {}} />
            </View>
          )}
        />
      </View>
    </Sample>
  );
}

/**
 * The fixed height gives the pull view a frame of its own within the sample page.
 */
const styles = StyleSheet.create({
  screen: { height: 320, borderWidth: 1, borderColor: '#CDD0D1' },
  section: { padding: 16, gap: 12 },
  field: { height: 40, paddingHorizontal: 8, borderWidth: 1, borderColor: '#CDD0D1' },
});
