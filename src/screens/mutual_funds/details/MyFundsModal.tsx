import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { HoldingRow } from '../../../core/api/families/portfolioRecords';
import { Validator } from '../../../core/utils/Validator';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { CustomButton } from '../../../theme/controls/CustomButton';
import { FootRoom } from '../../../theme/controls/FootRoom';
import { Icon } from '../../../theme/controls/Icon';
import { Overlay } from '../../../theme/controls/Overlay';
import { SchemeTitle } from '../../../theme/controls/SchemeTitle';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type MyFundsModalProps = {
  visible: boolean;
  myFundInfo: HoldingRow;
  onViewDetails: () => void;
  /** A press beside the panel, or the system's back. */
  onBackgoundPress: () => void;
};

/** What can be ordered for a fund, told in short. */
export function MyFundsModal({ visible, myFundInfo, onViewDetails, onBackgoundPress }: MyFundsModalProps) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  const button = [styles.button, { backgroundColor: brand }];

  return (
    <Overlay
      visible={visible}
      label={myFundInfo.ScriptName ?? undefined}
      onClose={onBackgoundPress}
      backgroundColor={COLORS.TRANSPARENT}
      style={styles.place}>
      <View style={[styles.panel, { backgroundColor: theme.backgroundColor }]}>
        <SchemeTitle code={myFundInfo.Code} name={myFundInfo.ScriptName ?? ''}>
          <Text style={[styles.text, { color: theme.fontColor }]}>
            {`${t(i18Key.CURRENT_VALUE)}: ${Validator.formatValue(myFundInfo.CurrentValue)}`}
          </Text>
        </SchemeTitle>
        <Option
          picture={IMAGES.REDEEM}
          title={t(i18Key.MONTHLY_SIP)}
          text={t(i18Key.STARTING_AT) + t(i18Key.RS500)}
          note={t(i18Key.START_SIP)}
        />
        <Option picture={IMAGES.REDEEM} title={t(i18Key.REDEEM)} text={t(i18Key.ONE_FOLIOS)} />
        <Option picture={IMAGES.SWITCH} title={t(i18Key.SWITCH)} text={t(i18Key.NEW_FUND)} />
        <View style={styles.buttons}>
          <CustomButton label={t(i18Key.VIEW_DETAILS)} onPress={onViewDetails} customStyle={button} />
          <CustomButton label={t(i18Key.INVEST_MORE)} customStyle={button} />
        </View>
        <FootRoom />
      </View>
    </Overlay>
  );
}

type OptionProps = { picture: ImageSourcePropType; title: string; text: string; note?: string };

function Option({ picture, title, text, note }: OptionProps) {
  const { theme, brand } = useLook();
  return (
    <View style={styles.option}>
      <Icon source={picture} size={Matrics.ms(24)} />
      <View style={styles.texts}>
        <Text style={[styles.title, { color: theme.fontColor }]}>{title}</Text>
        <Text style={[styles.text, { color: theme.fontColor }]}>{text}</Text>
      </View>
      {note && <Text style={[styles.title, { color: brand }]}>{note}</Text>}
      <Icon source={IMAGES.NEXT} size={Matrics.ms(12)} />
    </View>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  place: { justifyContent: 'flex-end' },
  panel: {
    justifyContent: 'space-between',
    width: '100%',
    minHeight: Matrics.ms(370),
    padding: Matrics.ms(18),
    borderTopLeftRadius: Matrics.ms(20),
    borderTopRightRadius: Matrics.ms(20),
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12) },
  texts: { flex: 1, gap: Matrics.ms(2) },
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs13 },
  text: { fontSize: fontSizes.fs12 },
  buttons: { flexDirection: 'row', gap: Matrics.ms(12) },
  button: { flex: 1, width: 'auto' },
});
