import { i18Key, useTranslation } from '../../i18n';
import { NamedValue } from '../../theme/controls/NamedValue';

/** The one folio that an order can go into. */
export function FolioNumber({ folioNumber = '' }: { folioNumber?: string | null }) {
  const { t } = useTranslation();
  return folioNumber ? <NamedValue name={t(i18Key.FOLIO_TEXT)} value={folioNumber} /> : null;
}
