import { StyleSheet, View } from 'react-native';
import { getSipStartDate, isSipDelayed } from '../../../core/utils/finance';
import { formatValue } from '../../../core/utils/numbers';
import { shortSchemeName } from '../../../core/utils/schemeName';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, IMAGES, Matrics, typography } from '../../../theme';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { IconButton } from '../../../theme/controls/IconButton';
import { MyInput, type MyInputProps } from '../../../theme/controls/MyInput';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import { SuitabilityCheck } from '../../mf_orders/SuitabilityCheck';
import type { Entry, Line } from './lines';

type CartItemProps = {
  line: Line;
  isSip: boolean;
  /** The first instalment of a SIP is paid with the order. */
  isFirstInstallment: boolean;
  /** The client's risk profile, when he has one. */
  riskType?: string;
  onChange: (part: Entry) => void;
  /** Only schemes of the cart can be taken out of it. */
  onDeletePress?: () => void;
};

/** One scheme of the order: how much of it, into which folio, and on which day of the month. */
export function CartItem({ line, isSip, isFirstInstallment, riskType, onChange, onDeletePress }: CartItemProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const { item, minimum, folios, sipDay } = line;

  return (
    <View style={styles.item}>
      <SoftShadow style={[styles.card, { backgroundColor: theme.paymentBox }]}>
        <View style={styles.head}>
          <View style={styles.title}>
            <SchemeTitle code={item.Code} name={shortSchemeName(item.ProductName)}>
              {minimum > 0 && <Text style={styles.minimum}>{`Minimum Amount: ${CONST.RUPEE}${formatValue(minimum)}`}</Text>}
            </SchemeTitle>
          </View>
          {onDeletePress && (
            <IconButton
              label={`Delete ${shortSchemeName(item.ProductName)}`}
              source={IMAGES.DELETE}
              size={Matrics.ms(14)}
              tint={COLORS.RED_COLOR}
              onPress={onDeletePress}
              buttonStyle={styles.delete}
            />
          )}
        </View>
        <View style={styles.fields}>
          <View style={styles.field}>
            <SmallInput
              label={t(i18Key.AMOUNT)}
              isRupees
              value={line.amount}
              onChangeText={amount => onChange({ amount })}
              customInputStyles={styles.amount}
            />
            <Text style={[styles.rupee, { color: theme.fontColor }]}>{CONST.RUPEE}</Text>
          </View>
          {folios.length > 0 && (
            <DropdownField
              label={t(i18Key.FOLIO)}
              placeholder=""
              dropdownData={folios}
              labelField="FolioNo"
              valueField="FolioNo"
              selectedValue={line.folio}
              onSelecteValue={folio => onChange({ folio })}
              container={styles.field}
            />
          )}
          {isSip && (
            <DropdownField
              label={t(i18Key.SIP_DAY)}
              placeholder=""
              dropdownData={line.sipDays.map(day => ({ label: day, value: day }))}
              selectedValue={sipDay}
              onSelecteValue={day => onChange({ sipDay: day })}
              container={styles.field}
            />
          )}
          {isSip && sipDay && (
            <View style={[styles.field, styles.fixed]}>
              <SmallInput
                label={t(i18Key.SIP_START_DATE)}
                value={startDateText(sipDay, isFirstInstallment)}
                editable={false}
                onChangeText={() => {}}
              />
            </View>
          )}
        </View>
        {isSip && sipDay && <GapNote sipDay={sipDay} isFirstInstallment={isFirstInstallment} />}
      </SoftShadow>
      {riskType && (
        <SuitabilityCheck
          RiskId={line.riskId}
          riskType={riskType}
          suitabilityMessage={{ Name: item.ProductName }}
          containerStyle={styles.note}
        />
      )}
    </View>
  );
}

/** "DD-MM-YYYY" */
const startDateText = (day: string, isFirstInstallment: boolean) =>
  getSipStartDate(day, isFirstInstallment).replace(/(\d\d)-(\d\d)/, '$2-$1');

/** Why a SIP begins later than its day would let one expect. */
function GapNote({ sipDay, isFirstInstallment }: { sipDay: string; isFirstInstallment: boolean }) {
  const { t } = useTranslation();
  if (!isFirstInstallment && !isSipDelayed(sipDay)) return null;
  return <Text style={styles.gap}>{t(isFirstInstallment ? i18Key.SIP_MSG_1 : i18Key.SIP_MSG_2)}</Text>;
}

/** An input as high as the dropdowns beside it. */
const SmallInput = ({ customInputStyles, ...rest }: MyInputProps) => (
  <MyInput
    {...rest}
    customOrderAmtViewStyle={styles.input}
    customLabelStyles={styles.inputLabel}
    customViewStyles={styles.inputBox}
    customInputStyles={[styles.inputText, customInputStyles]}
  />
);

const { fontFamily, fontSizes } = typography;
const FIELD_HEIGHT = Matrics.ms(29);
const DISC = Matrics.ms(30);
const styles = StyleSheet.create({
  item: { gap: Matrics.ms(10) },
  card: { gap: Matrics.ms(14), padding: Matrics.ms(12) },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Matrics.ms(10) },
  title: { flex: 1 },
  minimum: { color: COLORS.RED_COLOR, fontSize: fontSizes.fs11 },
  delete: { width: DISC, height: DISC, margin: 0, borderRadius: DISC / 2, backgroundColor: '#FFDDDF' },
  fields: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Matrics.ms(16) },
  field: { width: '45%' },
  fixed: { opacity: 0.6 },
  input: { marginTop: 0 },
  inputLabel: { width: '100%', marginBottom: Matrics.ms(5) },
  inputBox: { width: '100%', height: FIELD_HEIGHT, borderBottomColor: COLORS.LIGHT_BLUE },
  inputText: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs12 },
  amount: { paddingLeft: Matrics.ms(14) },
  rupee: { position: 'absolute', left: 0, bottom: 0, height: FIELD_HEIGHT, lineHeight: FIELD_HEIGHT, fontSize: fontSizes.fs12 },
  gap: { color: COLORS.PRIMARY, fontSize: fontSizes.fs11 },
  note: { marginHorizontal: 0 },
});
