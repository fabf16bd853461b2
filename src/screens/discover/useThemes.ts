import { useState } from 'react';
import type { ThemeRow } from '../../core/api/families/research';
import { useSelector } from '../../core/store/hooks';
import { useLoad } from '../../core/store/useLoad';
import { siteId as siteIdOf } from '../../session/selectors';
import { discover } from '../../state/discover/slice';

/** The distributor's themes. Those that are known stay on show while they are asked for again. */
export function useThemes() {
  const { load, waitsFor, trouble } = useLoad<'themes'>();
  const siteId = useSelector(siteIdOf) ?? '';
  const [themes, setThemes] = useState<ThemeRow[]>();

  async function reload() {
    const answer = await load('themes', discover.getMFThemeFundsRequest({ siteId }));
    if (answer.ok) setThemes(answer.value.MFThemeFundList ?? []);
  }
  return { themes, trouble, loading: !themes && waitsFor !== undefined, reload };
}
