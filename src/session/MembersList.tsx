import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Navigation } from '../core/navigation/Navigation';
import { currentState, dispatch } from '../core/store/current';
import { rowsOf } from '../core/store/fields';
import { tellTrouble } from '../core/store/trouble';
import { useAsk } from '../core/store/useAsk';
import { useOneRun } from '../core/store/useOneRun';
import { nextTurn } from '../core/utils/nextTurn';
import { joined, textOf } from '../core/utils/texts';
import { i18Key, useTranslation } from '../i18n';
import { Matrics, typography } from '../theme';
import { Button } from '../theme/controls/Button';
import { DefaultHeader } from '../theme/controls/DefaultHeader';
import { DropdownField } from '../theme/controls/DropdownField';
import { RootView } from '../theme/controls/RootView';
import { logUserLoginDetailsBody, switchLoginBody } from './bodies';
import { BACK_AT_LOGIN } from './LoginParams';
import type { ClientRow } from './records';
import { loginUser, siteId } from './selectors';
import { session } from './slice';
import { switchSession } from './switchSession';

/** "HW0101_Meera Kulkarni_******5101": as much of the mobile number as the client needs to know it by. */
export const memberLabel = ({ CLIENTCODE, CLIENTNAME, MOBILE }: ClientRow) =>
  joined([CLIENTCODE, CLIENTNAME, `******${textOf(MOBILE).slice(-4)}`], '_');

/** An e-mail address that belongs to a family signs in as one of its members. */
export function MembersList() {
  const { t } = useTranslation();
  const ask = useAsk();
  // Built once: what arrives later belongs to another screen.
  const [members] = useState(() => rowsOf(currentState().Auth.membersList).map(row => ({ label: memberLabel(row), value: row.ID })));
  const [chosen, setChosen] = useState<number | null>(null);
  const { run, isRunning } = useOneRun();

  async function onLogin() {
    if (chosen === null) return;
    if (await run(() => enter(chosen))) Navigation.reset(0, [{ name: 'Dashboard' }]);
  }

  async function enter(client: number) {
    const state = currentState();
    const { userId = '', password } = state.Auth.userIdPassword ?? {};
    const user = loginUser(state); // the switch replaces him, and the log is about who signed in
    if (!(await switchSession(ask, switchLoginBody(userId, password, siteId(state), client)))) return false;
    dispatch(session.storeLoggedInUserId(client));
    dispatch(session.setSelectedMembers([client]));

    const logged = await ask(session.logUserLoginDetailsRequest(logUserLoginDetailsBody(user)));
    tellTrouble(logged);
    await nextTurn();
    if (!logged.ok) dispatch(session.clearLoginDataRequest());
    return logged.ok;
  }

  return (
    <RootView loading={isRunning}>
      <DefaultHeader
        label={t(i18Key.LOGIN_IN_UR_ACC)}
        handleBack={() => setTimeout(() => Navigation.reset(0, [{ name: 'Login', params: BACK_AT_LOGIN }]))}
      />
      <View style={styles.form}>
        <DropdownField
          label={t(i18Key.MEMBER)}
          placeholder={t(i18Key.MEMBER)}
          dropdownData={members}
          selectedValue={chosen}
          onSelecteValue={setChosen}
          maxHeight={Matrics.ms(200)}
          customDropdown={styles.member}
          customSelectedStyles={styles.memberText}
          customPlaceholderStyle={styles.memberText}
        />
      </View>
      <Button label={t(i18Key.CONTINUE)} onPress={onLogin} customStyle={styles.button} />
    </RootView>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1, paddingHorizontal: '7%', paddingTop: Matrics.ms(32) },
  member: { height: Matrics.ms(44) },
  memberText: { fontSize: typography.fontSizes.fs15 },
  button: { width: '86%', marginBottom: Matrics.ms(50) },
});
