/*
 * Draws folios as a table: a head with the titles, and a card per folio with a tick box, a row of
 * facts and foldable details. Head and lines take the same columns and the same shares of the
 * width, so titles stand above their facts. A line holds no state: it reads the entry and reports
 * presses through `change`, and the altered entry has to come back as a prop.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SwitchFolioRow } from '../../core/api/families/orders';
import { i18Key, useTranslation } from '../../i18n';
import { IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import type { Entry, Row } from './part';

/** One fact of each folio; `flex` is its share of the width. The box to tick has a share of one. */
export type Column = { title: string; flex: number; textOf: (folio: SwitchFolioRow) => string };
const BOX = 1;

/**
 * Titles serve as React keys here and in the line, so no two columns may share one, and none may
 * be titled SELECT.
 */
export function FolioHead({ columns }: { columns: readonly Column[] }) {
  const { theme } = useLook();
  const { t } = useTranslation();
  return (
    <View style={[styles.line, styles.head]}>
      {[{ title: i18Key.SELECT, flex: BOX }, ...columns].map(({ title, flex }) => (
        <Text key={title} style={[styles.text, styles.title, { flex, color: theme.investmentTitle }]}>
          {t(title)}
        </Text>
      ))}
    </View>
  );
}

type FolioLineProps = {
  /**
   * `change` is handed just the key that a press alters, so whoever supplies it has to keep the
   * rest of the entry.
   */
  row: Row & { change: (part: Partial<Entry>) => void };
  columns: readonly Column[];
  /** The details, which a press opens. */
  children: ReactNode;
};

/** A folio in one line. */
export function FolioLine({ row: { folio, entry, change }, columns, children }: FolioLineProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  // An entry without these flags counts as not ticked and closed.
  const { isChosen = false, isOpen = false } = entry;
  // Box and facts are touchables side by side, not nested, so ticking a folio does not open it and
  // opening it does not tick it.
  return (
    <View style={[styles.card, { backgroundColor: theme.backgroundCard, borderColor: theme.borderColor }]}>
      <View style={styles.line}>
        <Touchable
          role="checkbox"
          aria-checked={isChosen}
          label={`${t(i18Key.SELECT)} ${folio.DisplayName} ${folio.Folio}`}
          onPress={() => change({ isChosen: !isChosen })}
          style={styles.box}>
          <Icon source={isChosen ? IMAGES.CHECKED : IMAGES.UN_CHECKED} tint={accent} />
        </Touchable>
        <Touchable aria-expanded={isOpen} onPress={() => change({ isOpen: !isOpen })} style={[styles.line, styles.facts]}>
          {columns.map(({ title, flex, textOf }) => (
            <Text key={title} style={[styles.text, { flex, color: theme.investmentTitle }]}>
              {textOf(folio)}
            </Text>
          ))}
          <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(12)} tint={accent} style={[styles.arrow, isOpen && styles.up]} />
        </Touchable>
      </View>
      {/* Those of a chosen folio stay, so that nothing is asked for again when they are reopened. */}
      {(isOpen || isChosen) && <View style={[styles.details, !isOpen && styles.hidden]}>{children}</View>}
    </View>
  );
}

/**
 * The arrow is positioned absolutely and takes no share of the width. Its offset of 8 and its size
 * of 12 leave 4 of these 24 free; the head keeps the same room, or its titles would shift.
 */
const ARROW_ROOM = Matrics.ms(24);
const { fontFamily, fontSizes } = typography;
/**
 * The 9 of `facts` has to match the sum of the columns' shares, such as 4 + 2 + 3, because the
 * head sets those shares directly against BOX.
 */
const styles = StyleSheet.create({
  card: { borderRadius: Matrics.ms(8), borderWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(6) },
  head: { paddingLeft: Matrics.ms(8), paddingRight: ARROW_ROOM, paddingVertical: Matrics.ms(6) },
  text: { fontSize: fontSizes.fs11 },
  title: { fontFamily: fontFamily.GoogleSans.Medium },
  box: { flex: BOX, paddingVertical: Matrics.ms(12), paddingLeft: Matrics.ms(8) },
  facts: { flex: 9, paddingVertical: Matrics.ms(12), paddingRight: ARROW_ROOM },
  arrow: { position: 'absolute', right: Matrics.ms(8) },
  up: { transform: [{ rotate: '180deg' }] },
  details: { gap: Matrics.ms(12), padding: Matrics.ms(12), paddingTop: 0 },
  hidden: { display: 'none' },
});
