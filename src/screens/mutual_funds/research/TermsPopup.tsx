/*
 * Shows a titled list of explanations in an overlay above the page. It keeps no state: the caller
 * decides whether it is visible and must react to onClose, which both the overlay and the close
 * button receive.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { IconButton } from '../../../theme/controls/IconButton';
import { Overlay } from '../../../theme/controls/Overlay';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

/**
 * The title also serves as the React key, so it must be unique within a list of terms.
 */
export type Term = { title: string; value: string };

type TermsPopupProps = { visible: boolean; title: string; terms: readonly Term[]; onClose: () => void };

/** Says what the terms of a section mean. */
export function TermsPopup({ visible, title, terms, onClose }: TermsPopupProps) {
  const { theme } = useLook();
  const color = theme.fontColor;
  return (
    <Overlay visible={visible} label={title} onClose={onClose}>
      <ScrollView style={[styles.box, { backgroundColor: theme.backgroundCard }]} contentContainerStyle={styles.texts}>
        <IconButton label="Close" source={IMAGES.CANCEL} size={Matrics.ms(20)} tint={color} onPress={onClose} buttonStyle={styles.close} />
        <Text role="heading" style={[styles.title, { color }]}>
          {title}
        </Text>
        {terms.map(({ title: term, value }) => (
          <Text key={term} style={[styles.text, { color }]}>
            <Text style={styles.term}>{`◈ ${term}: `}</Text>
            {value}
          </Text>
        ))}
      </ScrollView>
    </Overlay>
  );
}

const { fontFamily, fontSizes } = typography;
/**
 * A ScrollView grows by default; flexGrow 0 lets the box be as low as a short list. A long one
 * stops at 80% of the height and scrolls, and the close button scrolls with it.
 */
const styles = StyleSheet.create({
  box: { flexGrow: 0, width: '90%', maxHeight: '80%', borderRadius: Matrics.ms(10) },
  texts: { gap: Matrics.ms(10), padding: Matrics.ms(16) },
  close: { alignSelf: 'flex-end' },
  title: { textAlign: 'center', textDecorationLine: 'underline', fontSize: fontSizes.fs15 },
  text: { fontSize: fontSizes.fs14 },
  term: { fontFamily: fontFamily.GoogleSans.Medium },
});
