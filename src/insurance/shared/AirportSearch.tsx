import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchHeader } from '@/form-kit/inputs/SearchHeader';
import { CheckIcon } from '@/kits/common/pictures/CheckIcon';
import { ZNKText, ZNKTouchableWrapper } from '@/kits/znk';
import { appResources } from '@/kits/znk/theme/appResources';
import { getText } from '@/localisation/i18nFacade';
import { QueryPage } from '@/shared/queries/QueryPage';
import { type AirportAutocompleteResult, useAirportSearch } from './searchAirports';

interface AirportSearchProps {
  placeholder: string;
  closeText?: string;
  /** Stands here until there is a newer answer, which `onFound` is told of. */
  lastFound?: AirportAutocompleteResult;
  onFound?: (found: AirportAutocompleteResult) => void;
  onClose: () => void;
  /** Draws what was found. */
  children: (found: AirportAutocompleteResult) => ReactNode;
}

/** Airports below a search field, as the content of a full-screen modal. */
export function AirportSearch({
  placeholder,
  closeText,
  lastFound,
  onFound,
  onClose,
  children,
}: AirportSearchProps) {
  const [text, setText] = useState('');
  const search = useAirportSearch(text);
  const { data: found } = search;
  useEffect(() => {
    if (found) onFound?.(found);
  }, [found, onFound]);

  return (
    <>
      <SearchHeader
        placeholder={placeholder}
        closeText={closeText}
        value={text}
        onChangeText={setText}
        autoFocus
        onClose={onClose}
      />
      <View style={styles.body}>
        <QueryPage queries={[{ ...search, data: found ?? lastFound }]}>{children}</QueryPage>
      </View>
    </>
  );
}

interface AirportRowProps {
  title: string;
  subtitle: string;
  isChosen?: boolean;
  onPress: () => void;
}

export const AirportRow = ({ title, subtitle, isChosen = false, onPress }: AirportRowProps) => (
  <ZNKTouchableWrapper smartKey="ins_input_header_list_item" onPress={onPress}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <ZNKText>{title}</ZNKText>
        <ZNKText variant="ui-small" ink="secondary">
          {subtitle}
        </ZNKText>
      </View>
      {isChosen && <CheckIcon width={24} height={24} accentColor={color.brandKarvelBlue} />}
    </View>
  </ZNKTouchableWrapper>
);

/** In place of a list without any row. */
export const NoAirports = () => (
  <ZNKText variant="ui-small" ink="secondary" style={styles.empty}>
    {getText('ins_form_select_option_empty_data')}
  </ZNKText>
);

const { border, color, spacing } = appResources;

const styles = StyleSheet.create({
  body: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
    borderBottomWidth: border.width.thin,
    borderBottomColor: color.uiLightNeutral,
  },
  texts: { flex: 1 },
  empty: { padding: spacing.m, textAlign: 'center' },
});
