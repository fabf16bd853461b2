import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { goBack } from './Navigation';
import { DefaultHeader } from '../../theme/controls/DefaultHeader';
import { RootView } from '../../theme/controls/RootView';
import { Text } from '../../theme/controls/Text';

/** Stands in for a screen that is not built yet, and names it. */
export function Placeholder() {
  const { name } = useRoute();
  return (
    <RootView>
      <DefaultHeader label={name} handleBack={goBack} />
      <View style={styles.centre}>
        <Text>{`${name} is not built yet`}</Text>
      </View>
    </RootView>
  );
}

const styles = StyleSheet.create({ centre: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
