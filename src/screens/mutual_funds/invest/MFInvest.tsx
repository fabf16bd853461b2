/*
 * Draws the opening form of a fund investment, whose fields appear as the data behind them becomes
 * known. The useInvest hook keeps the choices and makes the requests; this screen shows its values
 * and hands each choice back, so a pick returns as new values on the next render. The account is
 * the gate: until one is settled, neither the payout option nor the scheme box is drawn.
 * PortfolioField here is the one from mf_orders, not the file of the same name in this folder.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { Icon } from '../../../theme/controls/Icon';
import { Loader } from '../../../theme/controls/Loader';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { Trouble } from '../../../theme/controls/Trouble';
import { useLook } from '../../../theme/useLook';
import { AccountField } from '../../mf_orders/account/AccountField';
import { HoldingDetails } from '../../mf_orders/account/HoldingDetails';
import { PortfolioField } from '../../mf_orders/PortfolioField';
import { SchemeChoice } from '../../mf_orders/SchemeChoice';
import { useInvest } from './useInvest';

const LIST_HEIGHT = 200;

/** Where a new investment begins: what it is for, which account places it, and the scheme. */
export function MFInvest({ ClientId }: { ClientId: Id }) {
  const { t } = useTranslation();
  // What is left in "on" are the hook's handlers, such as choosePortfolio and pickScheme.
  const { loading, retry, trouble, portfolios, portfolioId, accounts, account, plans, plan, option, ...on } = useInvest(ClientId);

  // Portfolios and accounts are tested for presence, not length: an empty list still draws its
  // field, an unanswered one does not. A single plan needs no dropdown, because the hook has
  // already taken it. The loader stands outside the ScrollView, so it does not scroll away with
  // the fields.
  return (
    <View style={styles.tab}>
      <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
        {portfolios && <PortfolioField portfolios={portfolios} portfolioId={portfolioId} onChoose={on.choosePortfolio} />}
        {accounts && <AccountField accounts={accounts} account={account} onChoose={on.chooseAccount} />}
        {account && <SchemeChoice chosen={option} onChoose={on.chooseOption} />}
        {plans.length > 1 && (
          <DropdownField
            label={t(i18Key.SELECT_SCHEME_PLAN)}
            placeholder={t(i18Key.SELECT_SCHEME_PLAN)}
            dropdownData={plans}
            labelField="Name"
            valueField="Value"
            selectedValue={plan}
            onSelecteValue={on.choosePlan}
            maxHeight={LIST_HEIGHT}
          />
        )}
        {account && <SchemeBox onPress={on.pickScheme} />}
        <HoldingDetails dataObj={account} />
        {retry && <Trouble text={trouble} retry={retry} />}
      </ScrollView>
      <Loader visible={loading} />
    </View>
  );
}

/**
 * Looks like a search field but takes no text: a press runs pickScheme, which opens the search
 * screen.
 */
function SchemeBox({ onPress }: { onPress: () => void }) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  return (
    <View>
      <Text style={[styles.text, { color: theme.mfInvestLabel }]}>{t(i18Key.SEARCH_PRODUCT)}</Text>
      <Touchable onPress={onPress} style={styles.box}>
        <Icon source={IMAGES.SEARCH} size={Matrics.ms(15)} tint={accent} />
        <Text style={[styles.optionText, { color: theme.fontColor }]}>{t(i18Key.SELECT_SCHEME_HERE)}</Text>
      </Touchable>
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  tab: { flex: 1 },
  page: { gap: Matrics.ms(20), padding: Matrics.ms(18), paddingBottom: Matrics.ms(40) },
  text: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
  optionText: { flexShrink: 1, fontSize: fontSizes.fs12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(10),
    marginTop: Matrics.ms(8),
    padding: Matrics.ms(12),
    borderWidth: 1,
    borderColor: COLORS.GRAY_9,
    borderRadius: Matrics.ms(8),
  },
});
