import { i18Key, useTranslation } from '../../../i18n';
import { ReportRow } from './ReportRow';

/** These reports tell of what is still held. */
export function HoldingType() {
  const { t } = useTranslation();
  return <ReportRow label={t(i18Key.HOLDING_TYPE)} value="Unrealised" />;
}
