/*
 * Draws the header row of a foldable section: a press area over the whole row, the title, an
 * optional info button and an arrow. Whether the section is open belongs to the parent, through
 * `value` and `onPress`; the one state kept here is whether the popup with the terms is shown. The
 * two are independent, so the terms can be read while the section is folded.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { IMAGES, Matrics, typography } from '../../../theme';
import { Icon } from '../../../theme/controls/Icon';
import { IconButton } from '../../../theme/controls/IconButton';
import { Text } from '../../../theme/controls/Text';
import { Touchable } from '../../../theme/controls/Touchable';
import { useLook } from '../../../theme/useLook';
import { TermsPopup, type Term } from './TermsPopup';

type NameItemViewProps = {
  name: string;
  /** It is open. */
  value: boolean;
  /**
   * Must flip `value` in the parent; nothing unfolds here by itself.
   */
  onPress: () => void;
  /** Explained on request. */
  infoData?: readonly Term[];
  containertyle?: StyleProp<ViewStyle>;
  /**
   * Comes last in the title's style list, so it wins over the font and the accent colour set here.
   */
  nameTextStyle?: StyleProp<TextStyle>;
};

/** The title of a section that unfolds. */
export function NameItemView({ name, value, onPress, infoData = [], containertyle, nameTextStyle }: NameItemViewProps) {
  const { accent } = useLook();
  const [explained, setExplained] = useState(false);
  return (
    <View style={[styles.header, containertyle]}>
      <Touchable aria-expanded={value} label={name} onPress={onPress} style={styles.whole} />
      <Text role="heading" style={[styles.name, { color: accent }, nameTextStyle]}>
        {name}
      </Text>
      {infoData.length > 0 && (
        <IconButton
          label={`What is meant under ${name}`}
          source={IMAGES.EXCLAMATION_MARK}
          size={Matrics.ms(15)}
          tint={accent}
          onPress={() => setExplained(true)}
        />
      )}
      <View style={styles.room} />
      <Icon source={IMAGES.DOWN_ARROW} size={Matrics.ms(15)} tint={accent} style={value && styles.up} />
      <TermsPopup visible={explained} title={name} terms={infoData} onClose={() => setExplained(false)} />
    </View>
  );
}

/**
 * `whole` is drawn first and lies beneath the rest, so the title and the empty `room` let touches
 * through with `pointerEvents: 'none'`. Without it they would cover the press area. `room` also
 * takes the spare width and so pushes the arrow to the far end.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(10), minHeight: Matrics.ms(65), pointerEvents: 'box-none' },
  // Lies under the other button, not around it: a button holds no button.
  whole: StyleSheet.absoluteFill,
  name: {
    flexShrink: 1,
    fontFamily: typography.fontFamily.GoogleSans.Bold,
    fontSize: typography.fontSizes.fs16,
    pointerEvents: 'none',
  },
  room: { flex: 1, pointerEvents: 'none' },
  up: { transform: [{ rotate: '180deg' }] },
});
