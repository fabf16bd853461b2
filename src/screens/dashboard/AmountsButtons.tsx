/*
 * Draws a wrapping row of one or two pill buttons under the totals. The owner decides whether the
 * import is offered or disabled and what a press does; nothing is fetched or kept here. Both
 * buttons go through ArrowButton, which differs only by its label, colour and optional second
 * line.
 */
import { StyleSheet, View } from 'react-native';
import { overlayWhite } from '../../core/utils/colours';
import { writeDay } from '../../core/utils/days';
import { i18Key, useTranslation } from '../../i18n';
import type { SiteRecord } from '../../session/records';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';

export type AmountsButtonsProps = {
  /**
   * Only its secondaryColor is used. Being joined with `||`, an empty colour also gives way to a
   * tint of the brand.
   */
  appData?: SiteRecord;
  onNavigateTo?: () => void;
  isShowImportMfHolding?: boolean;
  isDisabledImportMfHolding?: boolean;
  handleImportMFHolding?: () => void;
  /** When fund holdings were last imported. */
  lastImportedMFHolding?: string;
};

/** The ways from the totals to the analysis and to the import of fund holdings. */
export function AmountsButtons(props: AmountsButtonsProps) {
  const { brand } = useLook();
  const { t } = useTranslation();
  // If this comes out empty the note is left out altogether, so the caption doesn't stand there
  // without a day.
  const last = writeDay(props.lastImportedMFHolding, 'DD MMM YYYY');
  return (
    <View style={styles.row}>
      <ArrowButton label={t(i18Key.VIEW_ANALYSIS)} color={brand} onPress={props.onNavigateTo} />
      {props.isShowImportMfHolding && (
        <ArrowButton
          label={t(i18Key.IMPORT_MF_HOLDING)}
          note={last ? `${t(i18Key.LAST_UPDATED)}: ${last}` : undefined}
          color={props.appData?.secondaryColor || overlayWhite(brand, 0.2)}
          disabled={props.isDisabledImportMfHolding}
          onPress={props.handleImportMFHolding}
        />
      )}
    </View>
  );
}

type ArrowButtonProps = { label: string; note?: string; color: string; disabled?: boolean; onPress?: () => void };

/**
 * Leave `note` undefined when there is none. An empty string would be rendered by `note && …` as
 * bare text inside a View, and React Native wants text inside Text.
 */
const ArrowButton = ({ label, note, color, disabled = false, onPress }: ArrowButtonProps) => (
  <Touchable disabled={disabled} onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
    <View style={styles.texts}>
      <Text style={styles.label}>{label}</Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
    <Icon source={IMAGES.NEXT_ARROW} size={Matrics.ms(10)} tint={COLORS.WHITE} />
  </Touchable>
);

const { fontSizes } = typography;
/**
 * The radius is half the minimum height, 21 of 42, which makes the ends of a button at that height
 * fully round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Matrics.ms(10), marginTop: Matrics.ms(14) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(8),
    minHeight: Matrics.ms(42),
    paddingHorizontal: Matrics.ms(14),
    paddingVertical: Matrics.ms(5),
    borderRadius: Matrics.ms(21),
  },
  texts: { alignItems: 'center' },
  label: { color: COLORS.WHITE, fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  note: { color: COLORS.WHITE, fontSize: fontSizes.fs9 },
});
