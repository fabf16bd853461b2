import type { Id } from '../../../core/api/endpoint';
import { i18Key, useTranslation } from '../../../i18n';
import { useFamily } from '../../../session/useFamily';
import { NamedValue } from '../../../theme/controls/NamedValue';

/** Says whose order it is, where a family of several can order. */
export function WhoseOrder({ clientId }: { clientId: Id }) {
  const { t } = useTranslation();
  const family = useFamily();
  if (family.length < 2) return null;
  return <NamedValue name={t(i18Key.INVESTOR)} value={family.find(({ ID }) => String(ID) === String(clientId))?.label} />;
}
