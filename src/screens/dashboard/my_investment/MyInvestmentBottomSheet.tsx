import { useImperativeHandle, useRef } from 'react';
import { MyInvestmentBottomSheetRef } from '../../../core/utils/device';
import { rowKey } from '../../../core/utils/rowKey';
import { BottomSheet, preloadSheets } from '../../../theme/controls/BottomSheet';
import { useLook } from '../../../theme/useLook';
import type { Back } from './DeepDivNavigator';
import type { DeepDiveParams } from './levels';

let DeepDivNavigator: typeof import('./DeepDivNavigator').DeepDivNavigator;

/** The sheet and its lists are too heavy for the dashboard's own script. They must be there before it opens. */
export const preloadDrillDown = async () => {
  const [loaded] = await Promise.all([import('./DeepDivNavigator'), preloadSheets()]);
  ({ DeepDivNavigator } = loaded);
};

type MyInvestmentBottomSheetProps = {
  isOpen: boolean;
  /** The level that the sheet opens with. */
  first?: DeepDiveParams;
  onRequestClose: () => void;
};

const HEIGHTS = ['60%', '90%'];

/** What a group is made of, level by level. */
export function MyInvestmentBottomSheet({ isOpen, first, onRequestClose }: MyInvestmentBottomSheetProps) {
  const { theme } = useLook();
  const back = useRef<Back>(null);
  useImperativeHandle(MyInvestmentBottomSheetRef, () => ({ dismiss: onRequestClose, forceClose: onRequestClose }), [onRequestClose]);

  return (
    <BottomSheet
      ownScroll
      isVisible={isOpen}
      onClose={onRequestClose}
      onBack={() => back.current?.() ?? false}
      label={first?.title}
      snapPoints={HEIGHTS}
      backgroundColor={theme.backgroundColor}
      outlineColor={theme.amtTextStyles}>
      {first && <DeepDivNavigator key={rowKey(first)} ref={back} first={first} onClose={onRequestClose} />}
    </BottomSheet>
  );
}
