/*
 * Fades a search box in and out over the header and reports typing, submitting and closing to its
 * caller. `useFade` supplies the progress that drives opacity and position, and `present`, which
 * decides whether anything is rendered. The text lives in the input itself, not in a state here.
 */
import { ActivityIndicator, Animated, StyleSheet } from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { IconButton } from './IconButton';
import { TextInput } from './TextInput';
import { useFade } from './useFade';

export type HeaderSearchProps = {
  /** It stays until the caller hides it, and is empty each time it opens. */
  visible: boolean;
  isSearching?: boolean;
  onChangeSearchText?: (text: string) => void;
  /**
   * Called without the text, so the caller must remember what `onChangeSearchText` last reported.
   */
  onSubmitPressSearch?: () => void;
  /**
   * The box does not hide itself on this; the caller has to set `visible` to false.
   */
  onCloseSearch?: () => void;
};

/** The search box that floats over a header. */
export function HeaderSearch({ visible, isSearching, onChangeSearchText, onSubmitPressSearch, onCloseSearch }: HeaderSearchProps) {
  const { theme } = useLook();
  const { t } = useTranslation();
  const { progress, present } = useFade(visible, 300);
  // Must stay below the hooks, since React needs the same ones to run on every render.
  if (!present) return null;

  // Halfway through, the box is half opaque and 12.5 above its place.
  const fromAbove = { opacity: progress, transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [-25, 0] }) }] };
  // Presses are let through as soon as `visible` is false, even while the box is still rendered.
  // The `key` changes with `visible`, which mounts a new input: that empties it and lets
  // `autoFocus` work again. `onChangeSearchText` is not called for this emptying.
  return (
    <Animated.View
      style={[styles.box, { backgroundColor: theme.backgroundColor, shadowColor: theme.color }, fromAbove]}
      pointerEvents={visible ? 'auto' : 'none'}>
      <TextInput
        key={String(visible)}
        autoFocus={visible}
        aria-label={t(i18Key.SEARCH)}
        returnKeyType="search"
        placeholder={`${t(i18Key.SEARCH)}...`}
        placeholderTextColor={COLORS.FAINT_GRAY}
        onChangeText={onChangeSearchText}
        onSubmitEditing={() => onSubmitPressSearch?.()}
        style={[styles.input, { color: theme.color }]}
      />
      {isSearching && <ActivityIndicator size="small" color={theme.amtTextStyles} />}
      <IconButton label={t(i18Key.CANCEL)} source={IMAGES.CROSS_ICON} size={Matrics.ms(12)} tint={theme.color} onPress={onCloseSearch} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: Matrics.ms(5),
    zIndex: 10,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Matrics.ms(10),
    width: '90%',
    height: Matrics.ms(45),
    paddingHorizontal: Matrics.ms(14),
    borderWidth: 1,
    borderColor: COLORS.FAINT_GRAY,
    borderRadius: Matrics.ms(10),
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.15,
    shadowRadius: 6,
    elevation: 4,
  },
  input: { flex: 1, height: '100%', fontSize: typography.fontSizes.fs16 },
});
