import { StyleSheet, View } from 'react-native';
import { pop } from '../../../core/navigation/Navigation';
import { rowsOf } from '../../../core/store/fields';
import { useLookUp } from '../../../core/store/useLookUp';
import { typedDate } from '../../../core/utils/days';
import { i18Key, useTranslation } from '../../../i18n';
import { home } from '../../../state/home/slice';
import { COLORS, Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { DropArea } from '../../../theme/controls/DropArea';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { InputBox } from '../../../theme/controls/InputBox';
import { RootView } from '../../../theme/controls/RootView';
import { Text } from '../../../theme/controls/Text';
import { Block } from '../Block';
import { useRiskUpload } from './useRiskUpload';

/** Takes over a risk profile that was assessed elsewhere, with its document. */
export function UploadRiskProfile() {
  const { t } = useTranslation();
  const risks = useLookUp(home.getRiskListRequest());
  const { form, change, pick, save, loading } = useRiskUpload();
  return (
    <RootView loading={loading || risks.loading}>
      <DefaultHeader label={t(i18Key.UPLOAD_RISK_PROFILE)} handleBack={() => pop()} />
      <FormScroll contentContainerStyle={styles.page}>
        <Block>
          <View style={styles.form}>
            <InputBox
              label={t(i18Key.RISK_SCORE)}
              value={form.score}
              onChangeText={score => change({ score })}
              keyboardType="numeric"
              customFieldStyles={styles.field}
            />
            <InputBox
              label={t(i18Key.EXPIRES_ON)}
              placeholder="DD/MM/YYYY"
              value={form.expiresOn}
              onChangeText={text => change({ expiresOn: typedDate(text) })}
              keyboardType="numeric"
              customFieldStyles={styles.field}
            />
            <DropdownField
              label={t(i18Key.RISK_PROFILE)}
              placeholder=""
              dropdownData={rowsOf(risks.answer)}
              labelField="Name"
              valueField="ID"
              selectedValue={form.risk}
              onSelecteValue={risk => change({ risk })}
              maxHeight={LIST_HEIGHT}
            />
            <DropArea title={t(i18Key.UPLOAD_FILE)} text={form.file?.name || t(i18Key.UPLOAD_FILE_HERE)} onPress={pick} />
            <View>
              <Text style={styles.hint}>{t(i18Key.ALLOWED_FILE)}</Text>
              <Text style={styles.hint}>{t(i18Key.MAX_SIZE)}</Text>
            </View>
            <Button label={t(i18Key.SAVE_SCORE_UPLOAD)} onPress={save} />
          </View>
        </Block>
      </FormScroll>
    </RootView>
  );
}

const LIST_HEIGHT = 200;
const styles = StyleSheet.create({
  page: { padding: Matrics.ms(15) },
  form: { gap: Matrics.ms(20), paddingVertical: Matrics.ms(18) },
  field: { width: '100%' },
  hint: { color: COLORS.ERROR, fontSize: typography.fontSizes.fs12 },
});
