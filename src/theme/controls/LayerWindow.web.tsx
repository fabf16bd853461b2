import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { onBackPress } from '../../core/navigation/backPresses';
import { InFrame } from './InFrame';
import { useLayerCount } from './openLayers';
import type { LayerWindowProps } from './Overlay';

/** The open layers, the topmost last. What lies below it can be neither pressed nor reached by keyboard. */
const layers: HTMLElement[] = [];

const holdWhatLiesBelow = (frame: HTMLElement) => {
  const top = layers.at(-1);
  for (const child of frame.children) {
    const isToast = child.getAttribute('role') === 'alert';
    (child as HTMLElement).inert = top !== undefined && child !== top && !isToast;
  }
};

function open(layer: HTMLElement, opener: HTMLElement | null) {
  const frame = layer.parentElement!;
  layers.push(layer);
  holdWhatLiesBelow(frame);
  if (!layer.contains(document.activeElement)) layer.focus();

  return () => {
    layers.splice(layers.indexOf(layer), 1);
    holdWhatLiesBelow(frame);
    opener?.focus();
  };
}

/** A layer above the whole app, inside the phone that a wide browser window shows. Escape and the browser's back close it. */
export const LayerWindow = (props: LayerWindowProps) => (
  <InFrame>
    <Layer {...props} />
  </InFrame>
);

function Layer({ label, onClose, children }: LayerWindowProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const [opener] = useState(() => document.activeElement as HTMLElement | null); // before an input of the layer takes the focus
  const close = useEffectEvent(() => onClose?.());
  useLayerCount();

  useEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key === 'Escape' && layers.at(-1) === layer) close();
    };
    const restore = open(layer, opener);
    const letBackPass = onBackPress(() => close());
    // On the way down: inputs let no key come back up.
    document.addEventListener('keydown', closeOnEscape, true);
    return () => {
      document.removeEventListener('keydown', closeOnEscape, true);
      letBackPass();
      restore();
    };
  }, []);

  return (
    <View ref={view} role="dialog" aria-modal aria-label={label} tabIndex={-1} style={styles.layer}>
      <SafeAreaProvider>{children}</SafeAreaProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1000, outlineStyle: 'solid', outlineWidth: 0 },
});
