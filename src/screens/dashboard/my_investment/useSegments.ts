import { useCallback, useEffect, useState } from 'react';
import { useSelector } from '../../../core/store/hooks';
import { SEGMENT_IDS, type Segment } from '../../../core/utils/tables';
import { isShown } from './levels';

/** The segments that say something about this family, and the one that the client looks at. */
export function useSegments(onSegmentItemChange: (index: number) => void) {
  const all = useSelector(({ Blacklist }) => Blacklist.myInvestmentsSegments);
  const members = useSelector(({ Home }) => Home.familyListData);
  const [{ now, before }, setChosen] = useState<Record<'now' | 'before', Segment['id']>>({ now: SEGMENT_IDS.FAMILY, before: SEGMENT_IDS.FAMILY });

  const family = Array.isArray(members) ? members : undefined;
  const segments = all.filter(segment => isShown(segment, family));
  const selected = segments.find(({ id }) => id === now) ?? segments[0];

  const select = useCallback(
    (id: Segment['id']) => {
      setChosen(chosen => (chosen.now === id ? chosen : { now: id, before: chosen.now }));
      onSegmentItemChange(all.findIndex(segment => segment.id === id));
    },
    [all, onSegmentItemChange],
  );
  useEffect(() => {
    if (selected.id !== now) select(selected.id); // its tab has gone
  }, [selected.id, now]);

  return { segments, selected, before, select };
}
