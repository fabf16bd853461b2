import type { NavigationState } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { slides } from './slides';

/** Milliseconds in which a phone slides a page in. */
const SLIDE = 350;

type Props = { state: NavigationState; children: ReactNode };

/**
 * While a page slides in, opened or gone back to, it takes no touch: the second of two quick taps was meant for the page
 * before. Neither a browser nor a phone sees to that.
 */
export const stackLayout = ({ state, children }: Props) => (
  <>
    {children}
    <Shield key={state.routes[state.index].key} />
  </>
);

function Shield() {
  const [isUp, setIsUp] = useState(slides);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), SLIDE);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View style={styles.shield} />;
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, pointerEvents: 'box-only' } });
