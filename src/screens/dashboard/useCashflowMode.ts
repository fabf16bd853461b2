import { useState } from 'react';
import { useSelector } from '../../core/store/hooks';
import { cashflowMode } from './cashflowMode';

/** `cashflowMode` without its gaps: while nobody knows the site's properties, the block keeps the layout it has. */
export function useCashflowMode() {
  const mode = useSelector(cashflowMode);
  const isUnknown = useSelector(({ Home }) => Boolean(Home.isSitePropertiesLoading || Home.isSitePropertiesFailed));
  const [shown, setShown] = useState(mode);
  if (!isUnknown && shown !== mode) setShown(mode);
  return isUnknown ? shown : mode;
}
