import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { RootView } from '../../theme/controls/RootView';
import { useLook } from '../../theme/useLook';

/** A wait this short is not worth a wheel. */
const PATIENCE = 300;

/** Stands in for a screen while its code loads. */
export function ScreenLoading() {
  const { accent } = useLook();
  const [slow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return <RootView>{slow && <ActivityIndicator color={accent} style={styles.whole} />}</RootView>;
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
