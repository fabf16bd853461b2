import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Navigation } from '../../../core/navigation/Navigation';
import { useBackButton } from '../../../core/navigation/useBackButton';
import { appInfo } from '../../../core/platform/appInfo';
import { dispatch } from '../../../core/store/current';
import { recordOf } from '../../../core/store/fields';
import { useSelector } from '../../../core/store/hooks';
import { i18Key, useTranslation } from '../../../i18n';
import { home } from '../../../state/home/slice';
import { IMAGES, Matrics, typography } from '../../../theme';
import { BackPicture } from '../../../theme/controls/BackPicture';
import { Button } from '../../../theme/controls/Button';
import { Icon } from '../../../theme/controls/Icon';
import { RootView } from '../../../theme/controls/RootView';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { ContactUs } from './ContactUs';
import { FoundAccount } from './FoundAccount';
import { NextSteps } from './NextSteps';
import { Oops } from './Oops';
import type { EndPageParams } from './openEndPage';

const goHome = () => void setTimeout(() => Navigation.reset(0, [{ name: 'Dashboard' }]));

/** The exchange has the client's registration, or had one before. */
export function Congratulation({ route }: { route: { params?: EndPageParams } }) {
  const { t } = useTranslation();
  const { theme, dark } = useLook();
  const { isIINAlready, isActive, tradeCode } = route.params ?? {};
  const registered = useSelector(({ Auth }) => recordOf(Auth.onlyMFData)?.ExchangeTradeResponse?.[0]?.TradeCode?.[0]);
  const code = tradeCode || registered || '';
  const isInactive = isIINAlready && !isActive;

  useEffect(() => {
    dispatch(home.setDashboardAPICallDate(null)); // the client has a new account to show
  }, []);
  useBackButton(goHome); // the step below would register the client a second time

  return (
    <RootView>
      {!isInactive && <BackPicture source={dark ? IMAGES.CONGRATULATIONBG_DARK : IMAGES.CONGRATULATIONBG} />}
      <ScrollView contentContainerStyle={styles.page}>
        {isInactive && <Oops />}
        {isIINAlready && isActive && <Icon source={IMAGES.CONGRATULATION} size={Matrics.ms(220)} tint={theme.fontColor} />}
        <SoftShadow style={[styles.card, { backgroundColor: theme.backgroundColor }]}>
          {isIINAlready ? <FoundAccount isActive={isActive} code={code} app={appInfo.name} /> : <NextSteps />}
          {code !== '' && (
            <View style={[styles.code, { borderTopColor: theme.overlay_dark_2 }]}>
              <Text style={{ color: theme.fontColor }}>
                {`${t(i18Key.UCC_NUMBER)} `}
                <Text style={styles.bold}>{code}</Text>
              </Text>
            </View>
          )}
        </SoftShadow>
        <Button label={t(i18Key.GO_HOME)} onPress={goHome} customStyle={styles.button} />
      </ScrollView>
      {isInactive && <ContactUs initialY={Matrics.vs(400)} />}
    </RootView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Matrics.ms(18), padding: Matrics.ms(28) },
  card: { alignSelf: 'stretch', gap: Matrics.ms(18), padding: Matrics.ms(16), borderRadius: Matrics.ms(12) },
  code: { alignSelf: 'stretch', alignItems: 'center', paddingTop: Matrics.ms(16), borderTopWidth: 1 },
  bold: { fontFamily: typography.fontFamily.GoogleSans.Bold },
  button: { width: '100%', marginTop: Matrics.ms(10) },
});
