import { type StyleProp, Text, type TextStyle } from 'react-native';
import { ZNKText } from '@/kits/znk';

interface HighlightedTextProps {
  textToHighlight: string;
  /** Found in capitals or small letters, and inside of longer words too. */
  searchWords: readonly string[];
  style?: StyleProp<TextStyle>;
  /** Of each stretch that one of the words covers. */
  highlightStyle?: StyleProp<TextStyle>;
}

export function HighlightedText({
  textToHighlight,
  searchWords,
  style,
  highlightStyle,
}: HighlightedTextProps) {
  return (
    <ZNKText style={style}>
      {cutByWords(textToHighlight, searchWords).map(({ start, text, isFound }) =>
        isFound ? (
          <Text key={start} style={highlightStyle}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </ZNKText>
  );
}

const PATTERN_CHARACTERS = /[\\^$.*+?()[\]{}|]/g;

/** The text in pieces, each of which is either covered by the words or free of them. */
function cutByWords(text: string, words: readonly string[]) {
  const isCovered = Array<boolean>(text.length).fill(false);
  for (const word of words) {
    if (!word) continue;
    const pattern = new RegExp(word.replace(PATTERN_CHARACTERS, '\\$&'), 'gi');
    for (let found = pattern.exec(text); found; found = pattern.exec(text)) {
      isCovered.fill(true, found.index, pattern.lastIndex);
      // Words may overlap, and so may two places of one word.
      pattern.lastIndex = found.index + 1;
    }
  }

  const pieces = [];
  for (let start = 0, end = 0; start < text.length; start = end) {
    const isFound = isCovered[start];
    while (end < text.length && isCovered[end] === isFound) end++;
    pieces.push({ start, text: text.slice(start, end), isFound });
  }
  return pieces;
}
