import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HoldingRow } from '../../core/api/families/portfolioRecords';
import { navigate } from '../../core/navigation/Navigation';
import { shortSchemeName } from '../../core/utils/schemeName';
import { joined } from '../../core/utils/texts';
import { useAmountText } from '../../core/utils/useAmountText';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS, Matrics, typography } from '../../theme';
import { FolioChip } from '../../theme/controls/FolioChip';
import { FundLogo } from '../../theme/controls/FundLogo';
import { Text } from '../../theme/controls/Text';
import { AssetCard } from '../holdings/components/AssetCard';
import { FundFigures } from './FundFigures';

export const FUND_HEIGHT = Matrics.ms(182);

/** What a client holds of one scheme in one folio. */
export const MyFundItem = memo(function MyFundItem({ item }: { item: HoldingRow }) {
  return (
    <AssetCard
      name={shortSchemeName(item.ScriptName)}
      logo={<FundLogo code={item.Code} size={Matrics.ms(38)} />}
      chip={<FolioLine {...item} />}
      height={FUND_HEIGHT}
      onPress={() => navigate('MFDetails', { DATA: item })}>
      <FundFigures of={item} />
    </AssetCard>
  );
});

/** The folio, and the SIP that runs into it. */
function FolioLine({ FolioNo, SIP, SIPStatus }: HoldingRow) {
  const { t } = useTranslation();
  const plainText = useAmountText({ exact: true, sign: '' });
  const sip = joined([Number(SIP) > 0 && `${t(i18Key.SIP)} : ${plainText(SIP)}`, SIPStatus], '  ');
  return (
    <View style={styles.line}>
      {FolioNo ? <FolioChip folio={FolioNo} copies /> : null}
      {sip !== '' && (
        <Text numberOfLines={1} adjustsFontSizeToFit style={styles.sip}>
          {sip}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(8), maxWidth: '100%', pointerEvents: 'box-none' },
  sip: { flexShrink: 1, color: COLORS.GREEN, fontFamily: typography.fontFamily.GoogleSans.Bold, fontSize: typography.fontSizes.fs11 },
});
