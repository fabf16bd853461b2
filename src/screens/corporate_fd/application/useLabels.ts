import { useTranslation, type CatalogAddress } from '../../../i18n';

/** The options of a form in the client's language. */
export function useLabels<Option extends { label: CatalogAddress }>(options: readonly Option[]) {
  const { t } = useTranslation();
  return options.map(option => ({ ...option, label: t(option.label) }));
}
