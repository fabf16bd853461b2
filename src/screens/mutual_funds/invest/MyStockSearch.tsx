/*
 * Wraps the shared dropdown as a product picker whose search matches by saysAll, so typed words
 * may come in any order. It keeps no state of its own: the parent holds the chosen value.
 */
import type { Id } from '../../../core/api/endpoint';
import { i18Key, useTranslation } from '../../../i18n';
import { DropdownField } from '../../../theme/controls/DropdownField';
import { saysAll } from './saysAll';

type Product = { label: string; value: Id };
type MyStockSearchProps<Row extends Product> = {
  data: readonly Row[];
  /**
   * The chosen product's value, despite the name: it becomes selectedValue, not the typed query.
   */
  searchText?: Id;
  setSearchText: (value: Row['value']) => void;
  onSelect: (product: Row) => void;
  placeholder?: string;
  searchPlaceholder?: string;
};

/** A product picked from a short list, word by word. */
export function MyStockSearch<Row extends Product>({ data, searchText, setSearchText, onSelect, ...texts }: MyStockSearchProps<Row>) {
  const { t } = useTranslation();
  return (
    <DropdownField
      {...texts}
      search
      label={t(i18Key.SEARCH_PRODUCT)}
      dropdownData={data}
      selectedValue={searchText}
      searchQuery={saysAll}
      onSelecteValue={setSearchText}
      onSelectItem={onSelect}
      maxHeight={200}
    />
  );
}
