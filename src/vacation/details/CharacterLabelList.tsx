/*
 * Draws what a place is known for as a row of cards with score rings, and opens a modal at the
 * card that was pressed. Local state holds whether the modal is open and where it starts. The row
 * and the modal get the same `characters`, so an index means the same label in both. The press on
 * a card is reported from here, while swipes and product presses come from the modal and are
 * passed on to the parent.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { MAX_CHARACTER_LABEL_SCORE } from '@/vacation/shared/vacationConstants';
import { CharacterLabelModal } from './CharacterLabelModal';
import type { CharacterProductListProps } from './CharacterProductList';
import { CharacterScoreRing } from './CharacterScoreRing';
import type { CharacterScore } from './detailsRequests';

interface CharacterLabelListProps extends Pick<CharacterProductListProps, 'itemClickable'> {
  geoName: string;
  /**
   * When it is missing or empty, the whole section is left out, title included.
   */
  characters?: CharacterScore[];
  onCharacterPress: (label: CharacterScore, index: number) => void;
  /** Told of each label that was swiped to and looked at. */
  onSwipeCharacter: (label: CharacterScore) => void;
  onCharacterItemPress: CharacterProductListProps['onItemPress'];
}

/** What a place is known for. A press tells more of it. */
export function CharacterLabelList({
  geoName,
  characters = [],
  itemClickable,
  onCharacterPress,
  onSwipeCharacter,
  onCharacterItemPress,
}: CharacterLabelListProps) {
  // The modal stays in the tree while it is closed and is switched by this flag alone.
  const [showModal, setShowModal] = useState(false);
  const [initialLabelIndex, setInitialLabelIndex] = useState(0);
  // Stands after the hooks, so their number stays the same when the labels arrive in a later
  // render.
  if (characters.length === 0) return null;

  const open = (index: number) => {
    // React puts both changes into one render, so the modal doesn't open at the label of an
    // earlier press first.
    setShowModal(true);
    setInitialLabelIndex(index);
    // The index comes from mapping this same array, so the entry exists.
    onCharacterPress(characters[index], index);
  };
  // A missing score is drawn as 0, and `Number` turns one that came as text, such as "8.5", into
  // the number that the ring takes.
  return (
    <View style={styles.section}>
      <ZNKText variant="title-2" accessibilityRole="header">
        {getText('vacation_mirabo_character_label_title', { geoName })}
      </ZNKText>
      <View style={styles.row}>
        {characters.map(({ character, score = 0 }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a label is its place in the row
          <ZNKTouchableWrapper key={index} onPress={() => open(index)}>
            <View style={styles.card}>
              <CharacterScoreRing width={42} height={42} score={Number(score)} />
              <ZNKText variant="ui-tiny" style={styles.character}>
                {character}
              </ZNKText>
            </View>
          </ZNKTouchableWrapper>
        ))}
      </View>
      <ZNKText variant="ui-tiny" ink="secondary" numberOfLines={2}>
        {getText('vacation_mirabo_character_label_score_description', {
          maxScore: MAX_CHARACTER_LABEL_SCORE,
        })}
      </ZNKText>
      <CharacterLabelModal
        isVisible={showModal}
        onClose={() => setShowModal(false)}
        title={geoName}
        data={characters}
        initialIndex={initialLabelIndex}
        itemClickable={itemClickable}
        onSwipeCharacter={onSwipeCharacter}
        onItemPress={onCharacterItemPress}
      />
    </View>
  );
}

const { border, color, elevation, spacing } = appResources;
/**
 * With `flex: 1` the cards share the row evenly, however long their texts are: four labels get a
 * quarter each of what the gaps leave.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.s, paddingHorizontal: spacing.m },
  row: { flexDirection: 'row', gap: spacing.xs },
  card: {
    ...elevation.raised,
    flex: 1,
    alignItems: 'center',
    gap: spacing.xxs,
    paddingVertical: spacing.xs,
    paddingHorizontal: 2,
    borderRadius: border.radius.default,
    backgroundColor: color.uiLightPrimary,
  },
  character: { maxWidth: '100%', lineHeight: 20, textAlign: 'center' },
});
