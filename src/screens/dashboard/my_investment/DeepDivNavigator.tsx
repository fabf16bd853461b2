import { memo, useImperativeHandle, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import { DeepDiveScreen } from './DeepDiveScreen';
import type { DeepDiveParams } from './levels';
import { Slides } from './Slides';
import { useLevels } from './useLevels';

/** Takes a step back. False when there is none to take. */
export type Back = () => boolean;

type DeepDivNavigatorProps = { first: DeepDiveParams; ref: Ref<Back>; onClose: () => void };

/**
 * The levels of the sheet, with a way back of their own: the app's knows nothing of them. They are kept here and not
 * around the sheet: drawn anew together with a new level, the sheet would not follow drags on that level's list.
 */
export const DeepDivNavigator = memo(function DeepDivNavigator({ first, ref, onClose }: DeepDivNavigatorProps) {
  const { levels, depth, open, replace, back } = useLevels(first);
  useImperativeHandle(ref, () => back, [back]);

  return (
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
            onBack={() => back() || onClose()}
            onClose={onClose}
          />
        ),
      }))}
    />
  );
});

const styles = StyleSheet.create({ levels: { flex: 1 } });
