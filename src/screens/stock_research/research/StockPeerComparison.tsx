import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { IMAGES, Matrics } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { Card } from './Card';
import { Company } from './Company';
import { FigureTable } from './FigureTable';
import { MFInvestSegments } from './MFInvestSegments';
import { PEERS } from './samples';

const WIDTHS = [34, 16, 15, 15, 20];

/** The stock beside others of its kind. */
export function StockPeerComparison() {
  const { t } = useTranslation();
  const [segment, setSegment] = useState<'overview' | 'PE' | 'returns'>('overview');
  const segments = [
    { name: 'overview', label: t(i18Key.OVERVIEW) },
    { name: 'PE', label: 'PE' },
    { name: 'returns', label: t(i18Key.RETURNS_) },
  ] as const;
  const titles = [...['1Y', '3Y', '5Y'].map(years => `${years}\n${t(i18Key.RETURN)}`), t(i18Key.SINCE_INCEPTION)];

  return (
    <Card title={t(i18Key.PEER_ANALYSIS)} picture={IMAGES.SHARE}>
      <MFInvestSegments segments={segments} selected={segment} onSelect={setSegment} />
      {segment === 'overview' ? (
        <FigureTable
          widths={WIDTHS}
          titles={[t(i18Key.STOCKS), ...titles]}
          rows={PEERS.map(({ name, figures }) => [<Company key={name} name={name} />, ...figures])}
        />
      ) : (
        <View style={styles.empty}>
          <Text>{segments.find(({ name }) => name === segment)?.label}</Text>
          <FigureTable widths={WIDTHS} titles={[t(i18Key.FUND), ...titles]} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ empty: { gap: Matrics.ms(10), height: Matrics.ms(180) } });
