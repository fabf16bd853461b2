/*
 * Filters a scheme list that arrives with the route, on the device and without a request of its
 * own. Typed text lives here, passes through SearchHeader and narrows the list by saysAll; a
 * tapped row goes back to the opener through onSchemeSelection. This screen does not close itself
 * on a pick, so the opener's callback decides where to go next.
 */
import { useMemo, useState } from 'react';
import { FlatList, Keyboard, StyleSheet } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { rowKey } from '../../../core/utils/rowKey';
import { Matrics } from '../../../theme';
import { EmptyList } from '../../../theme/controls/EmptyList';
import { typing } from '../../../theme/controls/FormScroll';
import { RootView } from '../../../theme/controls/RootView';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { saysAll } from './saysAll';
import { SearchHeader } from './SearchHeader';
import type { ProductListRow } from './useInvest';

export type SchemeSearchParams = { schemeList: readonly ProductListRow[]; onSchemeSelection: (scheme: ProductListRow) => void };

/** Narrows the schemes on offer as the client types. It stays open under the page of the scheme that he picks. */
export function SchemeSearch({ route }: { route: { params: SchemeSearchParams } }) {
  const { schemeList, onSchemeSelection } = route.params;
  const { theme } = useLook();
  const [typed, setTyped] = useState('');
  const schemes = useMemo(() => {
    // Trimming matters because saysAll also looks for blanks: "cap " would split into "cap", " "
    // and "", and a label of one word has no blank to match.
    const words = typed.trim();
    // With nothing typed the full list is returned as it came. Once there are words, a scheme
    // without a label drops out.
    return words ? schemeList.filter(({ label }) => label && saysAll(words, label)) : schemeList;
  }, [schemeList, typed]);

  const pick = (scheme: ProductListRow) => {
    // The keyboard goes first, so that it does not stay up over the page that the callback opens.
    Keyboard.dismiss();
    onSchemeSelection(scheme);
  };

  return (
    <RootView>
      <SearchHeader typed={typed} onType={setTyped} onBack={() => pop()} />
      <FlatList
        data={schemes}
        keyExtractor={rowKey}
        {...typing}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={<EmptyList message="No scheme found" />}
        renderItem={({ item }) => (
          <Touchable onPress={() => pick(item)} style={[styles.row, { borderColor: theme.borderColor }]}>
            <SchemeTitle code={item.Code} name={item.label} />
          </Touchable>
        )}
      />
    </RootView>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Matrics.ms(16), paddingVertical: Matrics.ms(10), borderBottomWidth: 1 },
});
