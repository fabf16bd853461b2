/*
 * Lays out the top block of the dashboard: greeting, current value, one-day change, a panel of
 * figures and the buttons. RenderDashboardAmounts takes the amounts as props and picks one of two
 * panels: a single row built here, or the two rows of CashflowCells, which reads its figures from
 * the store. It owns the state for both panels, namely which return figure is shown and whether
 * the details sheet is open. Missing amounts are turned into a placeholder once and handed to the
 * cells, so they wait or fail together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../core/store/hooks';
import { getPortfolioText } from '../../core/utils/getPortfolioText';
import { useAmountText } from '../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../i18n';
import type { SiteRecord } from '../../session/records';
import type { DashboardAmounts } from '../../state/home/slice';
import { CONST, IMAGES, Matrics, typography } from '../../theme';
import { AmountBox } from '../../theme/controls/AmountBox';
import { Button } from '../../theme/controls/Button';
import { Icon } from '../../theme/controls/Icon';
import { SoftShadow } from '../../theme/controls/SoftShadow';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { ABSandXIRRcomponent } from './ABSandXIRRcomponent';
import { AmountsButtons, type AmountsButtonsProps } from './AmountsButtons';
import { OneDayChange } from './OneDayChange';
import { ReturnDetailsModal } from './ReturnDetailsModal';
import { placeholderOf } from './placeholderOf';
import { cashflowMode } from './cashflowMode';

/**
 * Extends the props of AmountsButtons because the whole props object is spread into it. A prop
 * added here reaches the buttons as well, so its name must not clash with one of theirs.
 */
type RenderDashboardAmountsProps = AmountsButtonsProps & {
  /**
   * Absent and null mean different things: placeholderOf is given the value untouched to tell them
   * apart, so don't fold one into the other before that call.
   */
  dashboardAmounts?: DashboardAmounts | null;
  appData?: SiteRecord;
  onPressAmountArrow?: () => void;
  /** The client's trading accounts; absent while nobody knows them. */
  clientUccList?: unknown;
  isUccListLoading?: boolean;
  /** The portfolio is on its way. */
  isHolding?: boolean;
  handleOpenAccount?: () => void;
};

/** What the portfolio on view is worth, what it has brought, and what can be done with it. */
export function RenderDashboardAmounts(props: RenderDashboardAmountsProps) {
  const { dashboardAmounts: amounts, appData, clientUccList, isHolding, isUccListLoading } = props;
  const { theme } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ bareZero: true });
  const withCashflows = useSelector(cashflowMode);
  // Kept here and not in the return cell, so the choice between XIRR and ABS survives a switch
  // from one panel to the other.
  const [isXIRR, setXIRR] = useState(true);
  // Set by the down arrow in the net profit cell. The cash flow panel has no such arrow, so the
  // sheet is opened from the single-row panel.
  const [explains, setExplains] = useState(false);
  const placeholder = placeholderOf(amounts);
  // Defaults in a destructuring replace undefined but not null. { GrandXirr: null } therefore
  // passes null on to the cell, whereas a record without the field, or no record at all, gives 0.
  const { GrandXirr = 0, ABS = 0 } = amounts ?? {}; // who owns nothing has none; null is one that nobody knows
  // Spread into the return cell of either panel, so both show the same figure and one press flips
  // it.
  const returnCell = { isXIRR, onPress: () => setXIRR(!isXIRR) };
  // True only for a list that has arrived and is empty. While the portfolio or the accounts load,
  // or when the list is absent, it stays false, so the button does not flash up for a client who
  // has accounts.
  const hasNoAccount = !isHolding && !isUccListLoading && Array.isArray(clientUccList) && clientUccList.length === 0;
  // All three must be set. Boolean() matters for the JSX below: a bare 0 coming out of the &&
  // chain would be rendered as text outside a Text, which React Native rejects.
  const canOpenAccount = Boolean(appData?.ExchangeId && appData.IsSignUpEnable && CONST.MAIN_SITE_ID);

  return (
    <View style={styles.block}>
      <Greeting />
      <Touchable onPress={props.onPressAmountArrow} style={styles.current}>
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, { color: theme.fontColor }]}>
          {placeholder ?? amountText(amounts?.MarketValue)}
        </Text>
        <Icon source={IMAGES.DOWN} size={Matrics.ms(12)} tint={theme.fontColor} />
      </Touchable>
      <OneDayChange />
      <SoftShadow style={[styles.cells, { backgroundColor: theme.blackBlockBg }]}>
        {withCashflows ? (
          <CashflowCells {...returnCell} />
        ) : (
          <View style={styles.row}>
            <AmountBox placeholder={placeholder} amount={amounts?.InvestedCapital} txt={t(i18Key.INVESTED)} />
            <AmountBox
              placeholder={placeholder}
              amount={Number(amounts?.NetPL) || 0}
              txt={t(i18Key.NET_PL_AMOUNT)}
              disableBorder
              isShowDownArrow
              onPressDownArrow={() => setExplains(true)}
            />
            <ABSandXIRRcomponent placeholder={placeholder} GrandXirr={GrandXirr} ABS={ABS} {...returnCell} />
          </View>
        )}
      </SoftShadow>
      <AmountsButtons {...props} />
      {hasNoAccount && canOpenAccount && (
        <Button label={t(i18Key.ENABLE_TRANSACTION)} onPress={props.handleOpenAccount} customStyle={styles.enable} />
      )}
      <ReturnDetailsModal isVisible={explains} onPressClose={() => setExplains(false)} data={amounts ?? undefined} />
    </View>
  );
}

/** "Welcome, Meera Kulkarni Family" */
function Greeting() {
  const { theme } = useLook();
  const { t } = useTranslation();
  const members = useSelector(({ Auth }) => Auth.selectedMembers);
  const isFamilyHead = useSelector(({ Auth }) => Auth.isFamilyHead);
  // The result is dropped on purpose. getPortfolioText is not handed the family list, so this
  // subscription is what renders the greeting again when the list changes; without it an earlier
  // name could stay on screen.
  useSelector(({ Home }) => Home.familyListData); // the names
  const name = getPortfolioText(members, isFamilyHead ?? false);
  // An empty name yields an empty string, so the greeting is the bare word with no comma. The
  // parentheses are needed: + binds tighter than &&, and without them the welcome would be lost
  // whenever there is a name.
  return <Text style={[styles.greeting, { color: theme.fontColor }]}>{t(i18Key.WELCOME) + (name && `, ${name}`)}</Text>;
}

/**
 * Same role as the single-row panel, in two rows of three cells. The toggle state comes from the
 * parent, the figures from the store.
 */
function CashflowCells({ isXIRR, onPress }: { isXIRR: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const flows = useSelector(({ Home }) => Home.BRBPdata);
  const amounts = useSelector(({ Home }) => Home.dashboardAmounts);
  // With flows present there is no placeholder. Without them, "amounts && null" passes undefined
  // on while the amounts are undefined, but turns loaded amounts into null, so flows still missing
  // after the portfolio has come count as unknown rather than as zero.
  const placeholder = flows ? undefined : placeholderOf(amounts && null);
  return (
    <>
      <View style={styles.row}>
        <AmountBox placeholder={placeholder} isPressable amount={flows?.TotalInflow} txt={t(i18Key.TOTAL_INFLOW)} />
        <AmountBox placeholder={placeholder} isPressable amount={flows?.TotalOutFlow} txt={t(i18Key.TOTAL_OUTFLOW)} />
        <AmountBox placeholder={placeholder} disableBorder amount={flows?.NetCashFlow} txt={t(i18Key.NET_CHASH_FLOW)} />
      </View>
      <View style={styles.row}>
        <AmountBox placeholder={placeholder} amount={flows?.DivPayout} txt={t(i18Key.DIVIDEND_PAYOUT)} />
        <AmountBox placeholder={placeholder} disableBorder lossColorEnabled amount={flows?.NETGain} txt={t(i18Key.NET_GAIN_LOSS)} />
        <ABSandXIRRcomponent placeholder={placeholder} GrandXirr={flows?.XIRR} ABS={flows?.ABS} isXIRR={isXIRR} onPress={onPress} />
      </View>
    </>
  );
}

const { GoogleSans } = typography.fontFamily;
const { fontSizes } = typography;
const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: Matrics.ms(10) },
  greeting: { marginHorizontal: Matrics.ms(15), textAlign: 'center', fontFamily: GoogleSans.Medium, fontSize: fontSizes.fs14 },
  current: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(8),
    maxWidth: '92%',
    marginVertical: Matrics.ms(2),
    paddingHorizontal: Matrics.ms(10),
  },
  value: { flexShrink: 1, fontFamily: GoogleSans.Bold, fontSize: fontSizes.fs30 },
  cells: {
    alignSelf: 'center',
    gap: Matrics.ms(14),
    width: '95%',
    marginTop: Matrics.ms(12),
    paddingVertical: Matrics.ms(14),
    borderRadius: Matrics.ms(16),
  },
  row: { flexDirection: 'row' },
  enable: { width: '95%', marginTop: Matrics.ms(14) },
});
