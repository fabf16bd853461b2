import type { FolioOption } from '../../core/api/families/products';
import { DropdownField, type DropdownFieldProps } from '../../theme/controls/DropdownField';

/** The choice of a folio: those that the client has with the fund house, and perhaps a new one. */
export const FolioDropdown = (props: DropdownFieldProps<FolioOption, 'FolioNo'>) => (
  <DropdownField {...props} label="Folio Number" placeholder="Select Folio Number" labelField="FolioNo" valueField="FolioNo" />
);
