import { useCallback, useEffect, useState } from 'react';
import { useSelector } from '../../../core/store/hooks';
import type { Segment } from '../../../core/utils/tables';
import { showSegment } from '../figures';
import { segmentsOf } from './levels';

/** The segments that say something about this family, and the one that the client looks at. */
export function useSegments() {
  const all = useSelector(({ Blacklist }) => Blacklist.myInvestmentsSegments);
  const onView = useSelector(({ Blacklist }) => Blacklist.segmentOnView);
  const members = useSelector(({ Home }) => Home.familyListData);
  const [before, setBefore] = useState(onView);

  const { segments, selected } = segmentsOf(all, onView, members);

  const select = useCallback(
    (id: Segment['id']) => {
      if (id !== onView) setBefore(onView);
      showSegment(id);
    },
    [onView],
  );
  useEffect(() => {
    if (selected.id !== onView) select(selected.id); // its tab has gone
  }, [selected.id, onView]);

  return { segments, selected, before, select };
}
