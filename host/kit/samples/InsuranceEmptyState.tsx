/*
 * Draws the empty state twice, at its fullest and at its barest. The picture is handed over as a
 * component, not as an element, and the second sample leaves out the subtitle, the button label
 * and the button action.
 */
import { StyleSheet, View } from 'react-native';
import { InsuranceEmptyState } from '@/insurance/shared/InsuranceEmptyState';
import { EmptySearchPicture } from '@/insurance/shared/pictures/EmptySearchPicture';
import { NoPolicyPicture } from '@/insurance/shared/pictures/NoPolicyPicture';
import { Sample } from '../Sample';
import { sampleTexts } from '../sampleTexts';

export default function InsuranceEmptyStateSamples() {
  const { word, title, line } = sampleTexts();
  return (
    <>
      <Sample label="With a picture, two texts and a button">
        <View style={styles.screen}>
          <InsuranceEmptyState
            Picture={EmptySearchPicture}
            title={title}
            subtitle={line}
            buttonLabel={word}
            buttonAction={() => {}}
          />
        </View>
      </Sample>
      <Sample label="With another picture">
        <View style={styles.screen}>
          <InsuranceEmptyState Picture={NoPolicyPicture} title={title} />
        </View>
      </Sample>
    </>
  );
}

/**
 * A set height stands in for a screen, so both samples get equal room.
 */
const styles = StyleSheet.create({ screen: { height: 480 } });
