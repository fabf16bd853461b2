import { useMemo } from 'react';
import { rowsOf } from '../core/store/fields';
import { useSelector } from '../core/store/hooks';
import { withLabels } from '../core/utils/withLabels';

/** The members of the client's family, each with the `label` by which lists name him. */
export function useFamily() {
  const family = useSelector(({ Home }) => Home.familyListData);
  return useMemo(() => withLabels(rowsOf(family)), [family]);
}
