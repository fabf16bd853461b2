import { DashedLineItemView } from '../DashedLineItemView';

/** A sector's part of the fund; nothing for one that the fund doesn't hold. */
export const RenderSectorWeight = ({ label, value }: { label: string; value: number }) =>
  value > 0 ? <DashedLineItemView name={label} value={`${value.toFixed(2)}%`} /> : null;
