import { StyleSheet, View } from 'react-native';
import type { ProfileTradingAccount } from '../../../core/api/families/profileRecords';
import { byExchange, exchangeIcon } from '../../../core/utils/status';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { IconButton } from '../../../theme/controls/IconButton';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { Table } from './Table';

type Account = ProfileTradingAccount;
type ExchangeAccountsProps = { accounts: readonly Account[]; onNominees: (nominees: Account['NomineeDetail']) => void };

/** A member's accounts on the exchanges. */
export function ExchangeAccounts({ accounts, onNominees }: ExchangeAccountsProps) {
  const { t } = useTranslation();
  const { theme, accent } = useLook();
  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.title, { color: theme.fontColor }]}>
        {t(i18Key.EXCHANGE_ACCOUNT_DETAILS)}
      </Text>
      <Table
        rows={accounts}
        columns={[
          { title: t(i18Key.PLATFORM), width: 62, cell: account => <Platform {...account} /> },
          { title: t(i18Key.UNQIUE_CODE), width: 84, cell: ({ TradeCode }) => TradeCode },
          { title: t(i18Key.HOLDING_TYPE_TEXT), width: 66, cell: ({ Holding }) => Holding },
          { title: t(i18Key.ORDER_STATUS), width: 62, cell: ({ IsActive }) => (IsActive ? 'Active' : 'Deactive') },
          {
            title: t(i18Key.VIEW_NOMINEE),
            width: 72,
            cell: ({ NomineeDetail }) => (
              <IconButton
                label={t(i18Key.VIEW_NOMINEE)}
                source={IMAGES.PROFILE}
                size={Matrics.ms(20)}
                tint={accent}
                disabled={!NomineeDetail?.length}
                onPress={() => onNominees(NomineeDetail)}
                buttonStyle={!NomineeDetail?.length && styles.faint}
              />
            ),
          },
        ]}
      />
    </View>
  );
}

const nameOf = byExchange({ BSE: 'BSE', NSE: 'NSE', MFU: 'MF Utility' });

function Platform({ Exchange, ClientRegType }: Pick<Account, 'Exchange' | 'ClientRegType'>) {
  const { theme } = useLook();
  if (nameOf(Exchange) === 'BSE' && ClientRegType === 'Open Broking')
    return <Text style={[styles.broking, { color: theme.fontColor }]}>Broking</Text>;
  return (
    <View role="img" aria-label={nameOf(Exchange) ?? 'MF Utility'} style={styles.logo}>
      <Icon source={exchangeIcon(Exchange) ?? IMAGES.MFU_ICON} size={Matrics.ms(20)} />
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  section: { gap: Matrics.ms(10) },
  title: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs14 },
  broking: { textAlign: 'center', fontSize: fontSizes.fs12 },
  logo: { alignItems: 'center' },
  faint: { opacity: 0.6 },
});
