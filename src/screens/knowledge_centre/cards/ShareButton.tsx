import { useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { KCContentItem } from '../../../core/api/families/content';
import { Matrics } from '../../../theme';
import { AnchoredLayer, type Anchor } from '../../../theme/controls/AnchoredLayer';
import { IconButton } from '../../../theme/controls/IconButton';
import { useLook } from '../../../theme/useLook';
import { ShareTargets } from './ShareTargets';

type ShareButtonProps = { item: KCContentItem; icon: ImageSourcePropType; tint: string; size?: number };

/** Opens a small card above itself with the networks to choose from. */
export function ShareButton({ item, icon, tint, size = Matrics.ms(16) }: ShareButtonProps) {
  const { theme } = useLook();
  const button = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<Anchor | null>(null);
  const open = () => button.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  const close = () => setAnchor(null);

  return (
    <View ref={button} collapsable={false}>
      <IconButton label="Share" source={icon} size={size} tint={tint} onPress={open} />
      {anchor && (
        <AnchoredLayer anchor={anchor} label="Share" onClose={close}>
          {({ above }) => (
            <View style={[styles.card, { backgroundColor: theme.loaderCard, top: Math.max(above - HEIGHT - GAP, GAP) }]}>
              <ShareTargets item={item} onChosen={close} />
            </View>
          )}
        </AnchoredLayer>
      )}
    </View>
  );
}

const GAP = Matrics.ms(8);
const HEIGHT = Matrics.ms(52);
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(14),
    height: HEIGHT,
    paddingHorizontal: Matrics.ms(16),
    borderRadius: HEIGHT / 2,
    boxShadow: '0 4px 16px rgba(0,0,0,0.25)',
  },
});
