/*
 * Shows a bottom sheet with the total of the portfolio and a card for each half, and from a card
 * opens a second sheet that explains its returns. The owner holds the list, the loading flag, the
 * retry and the visibility. Kept here are only the figures being explained and whether that second
 * sheet is open. Cards, spinner and error notice follow from the props independently, so cards
 * already loaded can stay while more is being loaded. Site name and logo are read from the store
 * inside the card.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { IMAGES_PATH } from '../../core/api/addresses';
import { useSelector } from '../../core/store/hooks';
import { overlayWhite } from '../../core/utils/colours';
import { BUSINESS_TYPES } from '../../core/utils/tables';
import { useAmountText } from '../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../i18n';
import { siteRecord } from '../../session/selectors';
import { COLORS, IMAGES, Matrics, typography } from '../../theme';
import { BottomSheet } from '../../theme/controls/BottomSheet';
import { Icon } from '../../theme/controls/Icon';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { Trouble } from '../../theme/controls/Trouble';
import { useLook } from '../../theme/useLook';
import { returnsOf, type Returns } from './products';
import { ReturnDetailsModal } from './ReturnDetailsModal';
import { UpdatedDate } from './UpdatedDate';
import type { PortfolioCard } from './usePortfolioSplit';

type OverallPortfolioModalProps = {
  isVisible: boolean;
  onPressClose: () => void;
  /**
   * Ignored as long as there is a placeholder, even if a total is known.
   */
  totalAmount?: number | null;
  /** Stands in the place of a total that nobody knows. */
  placeholder?: string;
  /**
   * businessType serves as the React key of a card, so no two entries may share one.
   */
  list: PortfolioCard[];
  loading: boolean;
  /** There when the halves could not be loaded. */
  retry?: () => void;
};

/**
 * Kept outside the component so that the sheet gets the same array on every render and sees no
 * change in its snap points.
 */
const HEIGHT = ['62%'];

/** The portfolio in its two halves: with the distributor, and elsewhere. */
export function OverallPortfolioModal({
  isVisible,
  onPressClose,
  totalAmount,
  placeholder,
  list,
  loading,
  retry,
}: OverallPortfolioModalProps) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText();
  // Stays set when the second sheet closes. Only `explains` changes then, so the figures don't
  // vanish from a sheet that is still sliding away.
  const [returns, setReturns] = useState<Returns>();
  const [explains, setExplains] = useState(false);

  // The error notice needs both a retry and an empty list: a failed reload leaves the earlier
  // cards in place without a notice. The date of the update also appears only with cards, since
  // without them there is nothing it could refer to.
  return (
    <BottomSheet isVisible={isVisible} onClose={onPressClose} title={t(i18Key.OVERALL_PORTFOLIO)} snapPoints={HEIGHT}>
      <View style={styles.content}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.total, { color: theme.fontColor }]}>
          {placeholder ?? amountText(totalAmount)}
        </Text>
        {list.map(card => (
          <HalfCard
            key={card.businessType}
            card={card}
            onExplain={() => {
              // Both states are set in one press handler, and React renders them together, so the
              // sheet doesn't open with the figures of the other card.
              setReturns(returnsOf(card));
              setExplains(true);
            }}
          />
        ))}
        {list.length > 0 && <UpdatedDate type={2} />}
        {loading && <ActivityIndicator color={brand} />}
        {retry && list.length === 0 && <Trouble retry={retry} />}
      </View>
      <ReturnDetailsModal isVisible={explains} onPressClose={() => setExplains(false)} data={returns} />
    </BottomSheet>
  );
}

/**
 * One half of the portfolio: its current value on top, then what was invested, the profit and the
 * yearly return side by side. Only the profit caption can be pressed, and the parent decides what
 * the press opens.
 */
function HalfCard({ card, onExplain }: { card: PortfolioCard; onExplain: () => void }) {
  const { theme, brand } = useLook();
  const amountText = useAmountText();
  // May be missing while the site record isn't there. The caption then reads just 'Portfolio', as
  // trim() removes the blank that is left in front.
  const company = useSelector(state => siteRecord(state)?.CompanyName);
  // Any type other than OWN is shown as external.
  const isOwn = card.businessType === BUSINESS_TYPES.OWN;
  const value = [styles.value, { color: theme.fontColor }];
  const caption = [styles.caption, { color: theme.cardTitles }];

  // The return is tested with typeof and not for truth, so a rate of 0 shows as '0%' and only an
  // absent one as a dash. The amounts shrink to stay on one line instead of wrapping in their
  // narrow columns.
  return (
    <View style={[styles.card, { borderColor: overlayWhite(brand, 0.85), backgroundColor: theme.backgroundCard }]}>
      <View style={styles.heading}>
        <Sign isOwn={isOwn} />
        <View style={styles.name}>
          <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.current, { color: theme.fontColor }]}>
            {amountText(card.CurrentValue)}
          </Text>
          <Text style={caption}>{isOwn ? `${company ?? ''} Portfolio`.trim() : 'External Portfolio'}</Text>
        </View>
      </View>
      <View style={styles.boxes}>
        <View style={styles.invested}>
          <Text numberOfLines={1} style={caption}>
            Invested
          </Text>
          <Text numberOfLines={1} adjustsFontSizeToFit style={value}>
            {amountText(card.InvestedCapital)}
          </Text>
        </View>
        <View style={styles.profit}>
          <Touchable onPress={onExplain} style={styles.explained}>
            <Text numberOfLines={1} style={caption}>
              Net P&L Amount
            </Text>
            <Icon source={IMAGES.DOWN} size={Matrics.ms(8)} tint={theme.cardTitles} />
          </Touchable>
          <Text numberOfLines={1} adjustsFontSizeToFit style={value}>
            {amountText(card.NetPl)}
          </Text>
        </View>
        <View style={styles.returns}>
          <Text numberOfLines={1} style={caption}>
            Returns %
          </Text>
          <Text style={[styles.value, { color: COLORS.GREEN }]}>{typeof card.XIRR === 'number' ? `${card.XIRR}%` : '–'}</Text>
        </View>
      </View>
    </View>
  );
}

/** The distributor's logo for what he looks after, a plain picture for the rest. */
function Sign({ isOwn }: { isOwn: boolean }) {
  const { brand } = useLook();
  // Only the file's name; the address of the image folder is put in front of it below.
  const logo = useSelector(state => siteRecord(state)?.companylogo);
  // The own half falls back to the rupee picture when there is no logo. The colours are swapped
  // between the halves to keep the picture visible: brand on a pale ground for the own one, white
  // on brand for the other.
  return (
    <View style={[styles.sign, { backgroundColor: isOwn ? overlayWhite(brand, 0.95) : brand }]}>
      {isOwn && logo ? (
        <Image source={{ uri: IMAGES_PATH.SITE_LOGO + logo }} aria-hidden resizeMode="contain" style={styles.logo} />
      ) : (
        <Icon source={IMAGES.RUPEE_PORTFOLIO} size={Matrics.ms(18)} tint={isOwn ? brand : COLORS.WHITE} />
      )}
    </View>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
/**
 * Used for width, height and, halved, for the radius, so the sign stays a circle if this is
 * changed. The hidden overflow cuts off corners of a logo that reach beyond it.
 */
const SIGN = Matrics.ms(40);
/**
 * The three boxes take 32, 38 and 26 percent. The 4 percent left over become the two gaps through
 * space-between, so widening one box means narrowing another.
 */
const styles = StyleSheet.create({
  content: { gap: Matrics.ms(14), paddingHorizontal: Matrics.ms(18) },
  total: { fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs24 },
  card: { gap: Matrics.ms(14), padding: Matrics.ms(14), borderWidth: 1, borderRadius: Matrics.ms(12) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10) },
  sign: { alignItems: 'center', justifyContent: 'center', width: SIGN, height: SIGN, borderRadius: SIGN / 2, overflow: 'hidden' },
  logo: { width: '80%', height: '80%' },
  name: { flex: 1 },
  current: { fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs16 },
  boxes: { flexDirection: 'row', justifyContent: 'space-between' },
  invested: { width: '32%' },
  profit: { width: '38%' },
  returns: { width: '26%', alignItems: 'flex-end' },
  explained: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(4) },
  caption: { fontSize: fontSizes.fs12 },
  value: { marginTop: Matrics.ms(2), fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs13 },
});
