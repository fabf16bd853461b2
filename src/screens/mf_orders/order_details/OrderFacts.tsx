import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAmountText } from '../../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { orderFacts, repeats, sipFacts } from './factsOf';
import { InfoModal, type Info } from './InfoModal';
import { InfoLink, InfoView } from './InfoView';
import { OrderPicture } from './OrderPicture';
import { isKnown, type ShownOrder } from './shownOrder';
import { StatusChip } from './StatusChip';
import { suitability } from './suitability';

/** All that was agreed with an order. */
export function OrderFacts({ order }: { order: ShownOrder }) {
  const { theme, brand } = useLook();
  const { t } = useTranslation();
  const amountText = useAmountText({ exact: true });
  const [info, setInfo] = useState<Info>();
  const tells = (title: string, message: string | null | undefined) => (message ? () => setInfo({ title: t(title), message }) : undefined);
  const isSip = order.Transaction === 'SIP' && isKnown(order);

  return (
    <View style={[styles.panel, { borderColor: brand, backgroundColor: theme.moduleHeader || theme.backgroundCard }]}>
      <View style={styles.title}>
        <OrderPicture {...order} borderColor={brand} />
        <Text style={[styles.name, { color: theme.investmentTitle }]}>{order.Name}</Text>
      </View>
      {orderFacts(order, amountText).map(([label, value]) => (
        <InfoView key={label} label={t(label)} value={value} />
      ))}
      <InfoView label={t(i18Key.ORDER_REMARK)}>
        <InfoLink label={t(i18Key.VIEW_REMARKS)} onPress={tells(i18Key.ORDER_REMARK, order.OrderRemark)} />
      </InfoView>
      {!repeats(order) && isKnown(order) && <Suitability order={order} onExplain={setInfo} />}
      {!order.UsedByCFD && (
        <InfoView label={t(i18Key.RATIONAL)}>
          <InfoLink label={t(i18Key.VIEW_RATIONALE)} onPress={tells(i18Key.RATIONALE, order.Rational)} />
        </InfoView>
      )}
      {isSip && sipFacts(order).map(([label, value]) => <InfoView key={label} label={t(label)} value={value} />)}
      {isSip && (
        <InfoView label={t(i18Key.ORDER_STATUS)}>
          <StatusChip hasFailed={order.Status === '0'} label={t(order.Status === '0' ? i18Key.FAILED : i18Key.ACTIVE)} />
        </InfoView>
      )}
      <InfoModal info={info} handleClose={() => setInfo(undefined)} />
    </View>
  );
}

function Suitability({ order, onExplain }: { order: ShownOrder; onExplain: (info: Info) => void }) {
  const { t } = useTranslation();
  const { isSuitable, message } = suitability(order);
  const image = isSuitable ? IMAGES.CHECK_MARK : IMAGES.WARNING;
  return (
    <InfoView label={t(i18Key.SUITABLITIY)}>
      <Touchable
        disabled={!message}
        label={t(i18Key.SUITABLITIY_CHECK)}
        hitSlop={8}
        onPress={() => message && onExplain({ image, title: t(i18Key.SUITABLITIY_CHECK), message })}>
        <Icon source={image} size={Matrics.ms(isSuitable ? 16 : 22)} />
      </Touchable>
    </InfoView>
  );
}

const styles = StyleSheet.create({
  panel: { padding: Matrics.ms(14), borderWidth: 1, borderRadius: Matrics.ms(12) },
  title: { alignItems: 'center', gap: Matrics.ms(8), paddingBottom: Matrics.ms(8) },
  name: { textAlign: 'center', fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs14 },
});
