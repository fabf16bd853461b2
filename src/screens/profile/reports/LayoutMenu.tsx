import { useRef, useState, type ComponentRef } from 'react';
import { View, type ImageSourcePropType } from 'react-native';
import { Matrics } from '../../../theme';
import type { Anchor } from '../../../theme/controls/AnchoredLayer';
import { DropdownList } from '../../../theme/controls/DropdownList';
import { IconButton } from '../../../theme/controls/IconButton';

type LayoutMenuProps = { label: string; source: ImageSourcePropType; size: number; onChoose: (layout: string) => void };

const LAYOUTS = [
  { layout: '1', name: 'Portfolio Summary 1.0' },
  { layout: '2', name: 'Portfolio Summary 2.0' },
];
const WIDTH = Matrics.ms(180);
const GAP = Matrics.ms(6);

/** A button that asks in which layout the report shall come. */
export function LayoutMenu({ label, source, size, onChoose }: LayoutMenuProps) {
  const button = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  const close = () => setAnchor(undefined);
  const open = () =>
    button.current?.measureInWindow((x, y, width, height) =>
      setAnchor({ x: Math.max(x + width - WIDTH, 0), y: y - GAP, width: WIDTH, height: height + 2 * GAP }),
    );

  return (
    <View ref={button} collapsable={false}>
      <IconButton label={label} source={source} size={size} onPress={open} />
      {anchor && (
        <DropdownList
          anchor={anchor}
          label={label}
          rows={LAYOUTS}
          textOf={({ name }) => name}
          search={false}
          searchPlaceholder=""
          maxHeight={Matrics.ms(200)}
          onClose={close}
          onChoose={({ layout }) => {
            close();
            onChoose(layout);
          }}
        />
      )}
    </View>
  );
}
