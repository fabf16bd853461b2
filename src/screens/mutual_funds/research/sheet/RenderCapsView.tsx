import { ShareRow } from '../ShareRow';

type RenderCapsViewProps = { label: string; fillColor: string; value?: number | '' };

/** One size of company in the size breakup. */
export const RenderCapsView = ({ label, fillColor, value }: RenderCapsViewProps) => (
  <ShareRow label={label} color={fillColor} text={value ? `${Number(value).toFixed(2)}%` : '0.00'} />
);
