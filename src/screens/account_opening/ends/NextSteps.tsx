import { StyleSheet, View } from 'react-native';
import { useSelector } from '../../../core/store/hooks';
import { byExchange } from '../../../core/utils/status';
import { i18Key, useTranslation } from '../../../i18n';
import { siteRecord } from '../../../session/selectors';
import { Matrics } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type Mails = { intro: string; mails: string[]; end: string };

const mailsOf = byExchange<Mails>({
  BSE: {
    intro: i18Key.BSE_ACCOUNT_SUCCESS,
    mails: [i18Key.BSE_ACCOUNT_STEP1, i18Key.BSE_ACCOUNT_STEP2, i18Key.BSE_ACCOUNT_STEP3],
    end: i18Key.START_INVESTING,
  },
  NSE: { intro: i18Key.NSE_ACCOUNT_SUCCESS, mails: [], end: i18Key.START_INVESTING_BSE },
  MFU: {
    intro: i18Key.MFU_ACCOUNT_SUCCESS,
    mails: [i18Key.MFU_ACCOUNT_STEP1, i18Key.MFU_ACCOUNT_STEP2],
    end: i18Key.START_INVESTING_MFU,
  },
});

/** The mails of the exchange that the client has to answer. */
export function NextSteps() {
  const { t } = useTranslation();
  const { theme } = useLook();
  const exchange = useSelector(state => siteRecord(state)?.ExchangeId);
  const next = mailsOf(exchange);
  if (!next) return null;
  const color = { color: theme.fontColor };
  const look = [styles.text, color, !next.mails.length && styles.centred];
  return (
    <View style={styles.steps}>
      <Text style={look}>{t(next.intro)}</Text>
      {next.mails.map((mail, index) => (
        <Text key={mail} style={[styles.text, color]}>{`${index + 1}. ${t(mail).trim()}`}</Text>
      ))}
      <Text style={look}>{t(next.end)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  steps: { gap: Matrics.ms(12) },
  text: { lineHeight: Matrics.ms(22) },
  centred: { textAlign: 'center' },
});
