import { i18Key, useTranslation } from '../../../i18n';
import { DropdownField, type DropdownFieldProps } from '../../../theme/controls/DropdownField';
import { useLook } from '../../../theme/useLook';
import { rowLabel } from './rowLabel';
import { RowSkeleton } from './RowSkeleton';

/** A row of a form with a list to choose from. Without its options it is still loading. */
export function ClientInfoChoice<Row extends object, Value extends keyof Row = Extract<'value', keyof Row>>(
  props: DropdownFieldProps<Row, Value>,
) {
  const { theme } = useLook();
  const { t } = useTranslation();
  if (!props.dropdownData) return <RowSkeleton />;
  return (
    <DropdownField
      placeholder={`${t(i18Key.SELECT)} ${props.label ?? ''}`}
      customLabelStyles={[rowLabel, { color: theme.cardTitles }]}
      container={{ opacity: props.disabled ? 0.5 : 1 }}
      {...props}
    />
  );
}
