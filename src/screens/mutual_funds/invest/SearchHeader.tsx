/*
 * Lays out the bar above a search list: a back button, the text field and a button that clears it.
 * The text belongs to the parent, which gets each change through onType and must pass it back as
 * typed for the field to show it.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, IMAGES, Matrics, typography } from '../../../theme';
import { BackButton } from '../../../theme/controls/BackButton';
import { Icon } from '../../../theme/controls/Icon';
import { IconButton } from '../../../theme/controls/IconButton';
import { TextInput } from '../../../theme/controls/TextInput';
import { useLook } from '../../../theme/useLook';

/**
 * onSubmit is optional: SchemeSearch leaves it out, because its list already narrows with each
 * change.
 */
type SearchHeaderProps = { typed: string; onType: (text: string) => void; onSubmit?: () => void; onBack: () => void };

/** Takes the words to search schemes by. */
export function SearchHeader({ typed, onType, onSubmit, onBack }: SearchHeaderProps) {
  // The bar takes the brand colour in the light look and a theme colour in the dark one, while the
  // icons keep fixed colours in both.
  const { theme, dark, brand } = useLook();
  const { t } = useTranslation();
  // The clear button appears as soon as there is any text, blanks included, and works by sending
  // an empty string through the same onType as typing does.
  return (
    <View style={[styles.header, { backgroundColor: dark ? theme.paymentBox : brand }]}>
      <BackButton tint={COLORS.WHITE} onPress={onBack} />
      <View style={[styles.field, { backgroundColor: theme.backgroundColor }]}>
        <Icon source={IMAGES.SEARCH} size={Matrics.ms(15)} tint={COLORS.GRAY} />
        <TextInput
          autoFocus
          value={typed}
          onChangeText={onType}
          placeholder={t(i18Key.SEARCH_SCHEMES_PLACEHOLDER)}
          placeholderTextColor={COLORS.GRAY}
          aria-label={t(i18Key.SEARCH)}
          autoCapitalize="none"
          returnKeyType="done"
          onSubmitEditing={() => {
            // The keyboard is closed here for every parent, whether or not it passes onSubmit.
            Keyboard.dismiss();
            onSubmit?.();
          }}
          style={[styles.input, { color: theme.fontColor }]}
        />
        {typed !== '' && (
          <IconButton label="Clear" source={IMAGES.REMOVE} size={Matrics.ms(14)} tint={COLORS.GRAY} onPress={() => onType('')} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(14), padding: Matrics.ms(14) },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(8),
    height: Matrics.ms(38),
    paddingHorizontal: Matrics.ms(12),
    borderRadius: Matrics.ms(19),
  },
  input: { flex: 1, height: '100%', fontSize: typography.fontSizes.fs13 },
});
