/*
 * Lays out a title between a back button and up to three icon buttons, and places the search box
 * after that row. Nothing is stored here: the caller says which buttons exist by passing their
 * pictures, and whether the search box shows by `isSearchVisible`. The number of buttons sets the
 * least width of both sides, which keeps the title centred.
 */
import {
  StyleSheet,
  View,
  Animated,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { i18Key, useTranslation } from '../../i18n';
import { COLORS } from '../colors';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { BackButton } from './BackButton';
import { HeaderSearch, type HeaderSearchProps } from './HeaderSearch';
import { IconButton } from './IconButton';
import { Text } from './Text';
import { useFade } from './useFade';

/**
 * `false` means no button, the same as leaving the prop out, so a caller can write a condition in
 * front of the picture.
 */
type Picture = ImageSourcePropType | false;

/**
 * `visible` is left out because it arrives as `isSearchVisible`; the other search props are handed
 * on to the search box as they are.
 */
export type DefaultHeaderProps = Omit<HeaderSearchProps, 'visible'> & {
  label?: string;
  /**
   * Used only when `handleBack` is absent. With neither of them, a press on the arrow does
   * nothing.
   */
  navigation?: { pop: () => void };
  /** Takes the place of going back one screen. */
  handleBack?: () => void;
  isBackHide?: boolean;
  isRightIcon?: Picture;
  onNavigateTo?: () => void;
  /** What the right button does, read aloud. */
  rightLabel?: string;
  isFilterIcon?: Picture;
  onFilter?: () => void;
  /** Only shown beside one of the other two. */
  isSearchIcon?: Picture;
  onSearch?: () => void;
  isSearchVisible?: boolean;
  /**
   * Ties the opacity of the title row to the fade. The search box stands outside that row and is
   * not affected.
   */
  isAnimatedToReduceFlikering?: boolean;
  headerStyles?: StyleProp<ViewStyle>;
  leftArrowStyle?: StyleProp<ImageStyle>;
  labelStyles?: StyleProp<TextStyle>;
  customRightIconStyles?: StyleProp<ImageStyle>;
  customFilterIconStyles?: StyleProp<ImageStyle>;
  customSearchIconStyles?: StyleProp<ImageStyle>;
};

/** The title bar of nearly every screen, with a search box that floats over it on request. */
export function DefaultHeader(props: DefaultHeaderProps) {
  const { theme, dark } = useLook();
  const { t } = useTranslation();
  const { label, navigation, handleBack, isRightIcon, isFilterIcon, isSearchIcon } = props;
  // The hook is called whether or not the fade is wanted, since hooks must run in the same order
  // at each render. Its progress is applied only when the flag is set.
  const fade = useFade(Boolean(props.isAnimatedToReduceFlikering), 50);
  // Both sides are equally wide, so that the title stays in the middle.
  const buttons = [isRightIcon, isFilterIcon, (isRightIcon || isFilterIcon) && isSearchIcon].filter(Boolean).length;
  // With a right and a search picture the count is 2, so each side is at least two button rooms
  // wide, the left one included. One button makes do with the 15% from the styles. A search
  // picture by itself counts as 0, in line with the condition under which it is drawn below.
  const side = [styles.side, buttons > 1 && { minWidth: buttons * BUTTON_ROOM }];

  // The caller's styles come last in each list and so win over the dark look's colours, for the
  // arrow as well as for the title.
  return (
    <View style={styles.header}>
      <Animated.View style={[styles.row, props.headerStyles, props.isAnimatedToReduceFlikering && { opacity: fade.progress }]}>
        <View style={side}>
          {!props.isBackHide && (
            <BackButton
              onPress={handleBack ?? (() => navigation?.pop())}
              width={Matrics.scale(19)}
              height={Matrics.vs(19)}
              style={[dark && { tintColor: theme.fontColor }, props.leftArrowStyle]}
            />
          )}
        </View>
        <Text
          role={label ? 'heading' : undefined}
          numberOfLines={2}
          style={[styles.title, dark && { color: theme.fontColor }, props.labelStyles]}>
          {label}
        </Text>
        <View style={[side, styles.buttons]}>
          {(isRightIcon || isFilterIcon) && isSearchIcon && (
            <IconButton
              label={t(i18Key.SEARCH)}
              source={isSearchIcon}
              onPress={props.onSearch}
              style={[styles.icon, props.customSearchIconStyles]}
            />
          )}
          {isFilterIcon && (
            <IconButton
              label={t(i18Key.FILTER)}
              source={isFilterIcon}
              onPress={props.onFilter}
              style={[styles.icon, props.customFilterIconStyles]}
            />
          )}
          {isRightIcon && (
            <IconButton
              label={props.rightLabel ?? ''}
              source={isRightIcon}
              onPress={props.onNavigateTo}
              style={[styles.icon, props.customRightIconStyles]}
            />
          )}
        </View>
      </Animated.View>
      <HeaderSearch
        visible={props.isSearchVisible ?? false}
        isSearching={props.isSearching}
        onChangeSearchText={props.onChangeSearchText}
        onSubmitPressSearch={props.onSubmitPressSearch}
        onCloseSearch={props.onCloseSearch}
      />
    </View>
  );
}

/**
 * Used twice: as the space between the buttons, and in the room reckoned for each of them.
 */
const GAP = Matrics.ms(14);
/**
 * One icon's width and one gap. Three buttons need only two gaps between them, so the third gap is
 * left over and keeps the title away from the icons. It has to follow the width in `icon`, or the
 * sides no longer fit their buttons.
 */
const BUTTON_ROOM = Matrics.scale(18) + GAP;
/**
 * `side` grows from a basis of 0, so both sides get equal shares of what the title leaves,
 * whatever they contain. The header's `zIndex` lifts it above the siblings that follow it, which
 * would otherwise be drawn over anything reaching out of the bar.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: Matrics.ms(55),
    paddingHorizontal: Matrics.vs(15),
  },
  side: { flexGrow: 1, flexBasis: 0, minWidth: '15%', alignItems: 'flex-start' },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: GAP },
  icon: { width: Matrics.scale(18), height: Matrics.vs(18) },
  title: {
    flexShrink: 1,
    maxWidth: '70%',
    textAlign: 'center',
    color: COLORS.MATEBLACK,
    fontFamily: typography.fontFamily.GoogleSans.Medium,
    fontSize: Matrics.mvs(15),
  },
});
