import { useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';
import { MyInvestmentBottomSheetRef } from '../../../core/utils/device';
import { BottomSheet, preloadSheets } from '../../../theme/controls/BottomSheet';
import { useLook } from '../../../theme/useLook';
import type { DeepDiveParams } from './levels';
import { Slides } from './Slides';
import { useLevels } from './useLevels';

let DeepDiveScreen: typeof import('./DeepDiveScreen').DeepDiveScreen;

/** The sheet and its lists are too heavy for the dashboard's own script. They must be there before it opens. */
export const preloadDrillDown = async () => {
  const [loaded] = await Promise.all([import('./DeepDiveScreen'), preloadSheets()]);
  ({ DeepDiveScreen } = loaded);
};

type MyInvestmentBottomSheetProps = {
  isOpen: boolean;
  /** The level that the sheet opens with. */
  first?: DeepDiveParams;
  onRequestClose: () => void;
};

const HEIGHTS = ['60%', '90%'];

/** What a group is made of, level by level. The sheet has a way back of its own and leaves the app's alone. */
export function MyInvestmentBottomSheet({ isOpen, first, onRequestClose }: MyInvestmentBottomSheetProps) {
  const { theme } = useLook();
  const { levels, depth, open, replace, back } = useLevels(first);
  useImperativeHandle(MyInvestmentBottomSheetRef, () => ({ dismiss: onRequestClose, forceClose: onRequestClose }), [onRequestClose]);

  return (
    <BottomSheet
      ownScroll
      isVisible={isOpen}
      onClose={onRequestClose}
      onBack={back}
      label={levels[depth - 1]?.params.title}
      snapPoints={HEIGHTS}
      backgroundColor={theme.blockBg}>
      <Slides
        current={depth - 1}
        style={styles.levels}
        pages={levels.map(({ key, params }, at) => ({
          key,
          at,
          content: (
            <DeepDiveScreen
              params={params}
              indexOfKeys={at + 1}
              isSeen={at === depth - 1}
              onOpen={open}
              onSorted={replace}
              onBack={() => back() || onRequestClose()}
              onClose={onRequestClose}
            />
          ),
        }))}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ levels: { flex: 1 } });
