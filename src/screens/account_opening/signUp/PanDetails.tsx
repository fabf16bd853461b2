import { StyleSheet } from 'react-native';
import { typedDate } from '../../../core/utils/days';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { RCTTextInput } from '../../../theme/controls/RCTTextInput';
import { SweetAlert } from '../../../theme/controls/SweetAlert';
import { useLook } from '../../../theme/useLook';
import { Badge } from '../Badge';
import { StepPage } from '../StepPage';
import type { PanForm } from './panFaults';
import { usePanDetails, type PanDetailsParams } from './usePanDetails';

const GREYS = [COLORS.GRAY_9, COLORS.GRAY_9] as const;

/** The last page of sign-up: from here on the new user is a client. */
export function PanDetails({ route }: { route: { params?: PanDetailsParams } }) {
  const { t } = useTranslation();
  const { accent } = useLook();
  const { form, change, leave, faultOf, ...pan } = usePanDetails(route.params);
  const field = (name: keyof PanForm) => ({
    isRequired: true,
    value: form[name],
    onChangeText: (text: string) => change(name, text),
    onBlur: () => leave(name),
    errorText: faultOf(name),
    leftImageStyle: { tintColor: accent },
  });

  return (
    <>
      <StepPage current={1} total={7} title={t(i18Key.ADD_PAN_CARD)} line={t(i18Key.PAN_STMT)} loading={pan.waiting}>
        <Badge picture={IMAGES.SAFETY} text={t(i18Key.INFO_SAFE_ENCRYPT)} />
        <RCTTextInput {...field('name')} label={t(i18Key.CLIENT_NAME)} autoCapitalize="words" autoComplete="name" leftImage={IMAGES.USER} />
        <RCTTextInput
          {...field('pan')}
          label={t(i18Key.ENTER_PAN_CARD)}
          autoCapitalize="characters"
          autoCorrect={false}
          numberLength={10}
          leftImage={IMAGES.PAN}
        />
        <RCTTextInput
          {...field('dob')}
          onChangeText={text => change('dob', typedDate(text))}
          label={t(i18Key.DOB)}
          placeholder="DD/MM/YYYY"
          keyboardType="number-pad"
          leftImage={IMAGES.DATEIMAGE}
        />
        <Button
          label={t(i18Key.CONTINUE)}
          disabled={!pan.canGoOn}
          gradientColors={pan.canGoOn ? undefined : GREYS}
          onPress={pan.goOn}
          customStyle={styles.button}
        />
      </StepPage>
      <SweetAlert
        visible={pan.exists}
        title={t(i18Key.PAN_EXIST_MESSAGE)}
        msg={t(i18Key.PAN_EXIST_CONFIRM_MESSAGE)}
        label2={t(i18Key.CLICK_HERE)}
        onHideModal={pan.goToSignIn}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { width: '100%' } });
