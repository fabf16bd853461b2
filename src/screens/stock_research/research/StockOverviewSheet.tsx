import { StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { Card } from './Card';
import { News } from './News';
import { COMPANY } from './samples';
import { StockPeerComparison } from './StockPeerComparison';

/** The company, its peers, and what has happened to it lately. */
export function StockOverviewSheet() {
  const { t } = useTranslation();
  return (
    <>
      <Card title={`${t(i18Key.PAGINATION_HEADER)} ${CONST.RUPEE}3.0L`}>
        <News style={styles.news} />
      </Card>
      <StockPeerComparison />
      <Card title={t(i18Key.COMPANY_INFORMATION)}>
        <Text style={styles.company}>{COMPANY}</Text>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  news: { height: Matrics.ms(270) },
  company: { color: COLORS.FAINT_GRAY, fontSize: typography.fontSizes.fs11 },
});
