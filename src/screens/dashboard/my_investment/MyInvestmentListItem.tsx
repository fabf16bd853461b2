import { memo, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IMAGES_PATH } from '../../../core/api/addresses';
import { percentText } from '../../../core/utils/numbers';
import { getIcon } from '../../../core/utils/tables';
import { Validator } from '../../../core/utils/Validator';
import { useTranslation } from '../../../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../../theme';
import { AnimatedProgressBar } from '../../../theme/controls/AnimatedProgressBar';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { levelBelow, valuesOf, wayFrom, type DeepDiveParams, type InvestmentRow, type Level } from './levels';
import { openHolding } from './openHolding';

export const ROW_HEIGHT = Matrics.ms(50);
const FIRST_ROWS = 15;

type MyInvestmentListItemProps = {
  item: InvestmentRow;
  level: Level;
  /** The place in the list. Only the first rows fill their bars before the client's eyes: while he scrolls, it would be too much. */
  index: number;
  /** How deep in the segment the row stands. */
  indexOfKeys?: number;
  /** Else the row can be pressed when it leads somewhere. */
  disablePress?: boolean;
  onPress: (below: DeepDiveParams, indexOfKeys: number) => void;
};

/** A group of holdings, or a single one: its share of the level, its value and its return. */
export const MyInvestmentListItem = memo(function MyInvestmentListItem({
  item,
  level,
  index,
  indexOfKeys = 0,
  disablePress = wayFrom(item) === undefined,
  onPress,
}: MyInvestmentListItemProps) {
  const { theme, brand } = useLook();
  useTranslation(); // the amount is short, and its "L" or "Cr" follows the language
  const { name, amount, percentage, xirr, abs } = valuesOf(item, level, indexOfKeys);
  const [showsAbs, setShowsAbs] = useState(false);

  const press = () => {
    const way = wayFrom(item);
    if (way === 'level') onPress(levelBelow(item, level, indexOfKeys), indexOfKeys);
    else if (way === 'details') openHolding(item);
  };

  return (
    <View style={styles.row}>
      {/* Lies under the whole row, so that the amount can be a button of its own. */}
      <Pressable
        role="button"
        aria-label={`${name}, ${percentText(percentage)}`}
        disabled={disablePress}
        onPress={press}
        style={({ pressed }) => [styles.press, pressed && { backgroundColor: theme.overlay_dark_1 }]}
      />
      <Logo code={item.Code} name={name} />
      <View aria-hidden style={styles.middle}>
        <Text numberOfLines={2} ellipsizeMode="middle" style={[styles.name, { color: theme.amtTextStyles }]}>
          {name}
        </Text>
        <AnimatedProgressBar progress={percentage} barColor={brand} startsFull={index >= FIRST_ROWS} />
      </View>
      <Touchable onPress={() => setShowsAbs(!showsAbs)} style={styles.amounts}>
        <Text style={[styles.amount, { color: theme.amtTextStyles }]}>{CONST.RUPEE + Validator.formatAmount(amount)}</Text>
        <Text style={[styles.return, showsAbs ? styles.abs : styles.xirr]}>{`(${percentText(showsAbs ? abs : xirr)})`}</Text>
      </Touchable>
      <Icon
        source={IMAGES.NEXT_ARROW}
        size={Matrics.ms(12)}
        tint={theme.amtTextStyles}
        style={[styles.arrow, disablePress && styles.noArrow]}
      />
    </View>
  );
});

const logoOf = (code: string) => ({ uri: IMAGES_PATH.STOCK_IMAGE + (code.includes('.') ? code : `${code}.png`) });

/** The fund house's logo, or a picture for the kind of group. */
function Logo({ code, name }: { code?: string | null; name: string }) {
  const { dark, brand } = useLook();
  return (
    <View style={[styles.plate, { backgroundColor: dark ? COLORS.DARK_BLACK : COLORS.BACKGROUND }]}>
      {code ? <Icon source={logoOf(code)} size={Matrics.ms(24)} /> : <Icon source={getIcon(name)} tint={brand} />}
    </View>
  );
}

/** Tells browsers that a row changes nothing around it. Phones don't need to know. */
const contained = { contain: 'strict' } as object;

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: ROW_HEIGHT, paddingHorizontal: Matrics.ms(15), ...contained },
  press: { ...StyleSheet.absoluteFill },
  plate: {
    alignItems: 'center',
    justifyContent: 'center',
    width: Matrics.ms(34),
    height: Matrics.ms(34),
    borderRadius: Matrics.ms(17),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  middle: { flex: 1, marginHorizontal: Matrics.ms(10), pointerEvents: 'none' },
  name: { marginBottom: Matrics.ms(4), fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs11, lineHeight: Matrics.ms(14) },
  amounts: { alignSelf: 'stretch', alignItems: 'flex-end', justifyContent: 'center', minWidth: Matrics.ms(64) },
  amount: { fontFamily: GoogleSans.SemiBold, fontSize: fontSizes.fs12 },
  return: { fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs10 },
  xirr: { color: COLORS.GREEN_2 },
  abs: { color: COLORS.ORANGE },
  arrow: { marginLeft: Matrics.ms(6), pointerEvents: 'none' },
  noArrow: { opacity: 0 },
});
