import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { memo, useLayoutEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { covered } from './covered';
import { slides } from './slides';

type Props = Parameters<typeof useNavigationBuilder>[1];

/**
 * The stack in the browser, as light as the first screen wants it: one screen upon the other, moving as on a phone.
 * Covered screens keep their place and their state.
 */
function StackNavigator(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props);
  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, at) => (
        <Scene key={key} descriptor={descriptors[key]} isOnTop={at === state.index} isFirst={at === 0} />
      ))}
    </View>,
  );
}

type SceneProps = { descriptor: { render: () => ReactNode }; isOnTop: boolean; isFirst: boolean };

const Scene = memo(({ descriptor, isOnTop, isFirst }: SceneProps) => (
  <View ref={useMoves(isOnTop, isFirst)} aria-hidden={!isOnTop} style={[StyleSheet.absoluteFill, !isOnTop && covered]}>
    {descriptor.render()}
  </View>
));

const MOTION = { duration: 180, easing: 'ease-out' };

/**
 * A new screen comes from the right, one that is uncovered from the left, and there the keyboard's focus is where it was. A
 * reset shows its first screen at once.
 */
function useMoves(isOnTop: boolean, isFirst: boolean) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const from = useRef(isFirst ? undefined : '12%');
  const pressed = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const scene = view.current as unknown as HTMLElement;
    if (isOnTop) pressed.current?.focus({ preventScroll: true });
    else pressed.current = scene.querySelector(':focus-visible:not(input, textarea)'); // who goes by keys; an input would call up a phone's
    if (isOnTop && from.current && slides()) {
      scene.animate(
        [
          { transform: `translateX(${from.current})`, opacity: 0 },
          { transform: 'none', opacity: 1 },
        ],
        MOTION,
      );
    }
    from.current = '-12%';
  }, [isOnTop]);
  return view;
}

export const createStack = createNavigatorFactory(StackNavigator) as typeof createNativeStackNavigator;

const styles = StyleSheet.create({ stack: { flex: 1, overflow: 'hidden' } });
