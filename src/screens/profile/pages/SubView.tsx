import { StyleSheet, View } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { Block } from '../Block';

type SubViewProps = { label: string; labelText: string; onPress: () => void };

/** The way to something new, as a card. */
export function SubView({ label, labelText, onPress }: SubViewProps) {
  const { theme } = useLook();
  return (
    <Block>
      <Touchable onPress={onPress} style={styles.row}>
        <View style={styles.picture}>
          <Icon source={IMAGES.DOTTEDRECTANGLE} size={SIZE} style={styles.layer} />
          <Icon source={IMAGES.BLUERECTANGLE} size={SIZE * 0.8} style={styles.layer} />
          <Icon source={IMAGES.PLUS} size={SIZE * 0.4} />
        </View>
        <View style={styles.texts}>
          <Text style={[styles.label, { color: theme.fontColor }]}>{label}</Text>
          <Text style={[styles.text, { color: theme.headerTitle }]}>{labelText}</Text>
        </View>
        <Icon source={IMAGES.NEXT} size={Matrics.ms(12)} />
      </Touchable>
    </Block>
  );
}

const SIZE = Matrics.ms(48);
const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(14), paddingVertical: Matrics.ms(12) },
  picture: { alignItems: 'center', justifyContent: 'center', width: SIZE, height: SIZE },
  layer: { position: 'absolute' },
  texts: { flex: 1, gap: Matrics.ms(4) },
  label: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
  text: { fontSize: fontSizes.fs12 },
});
