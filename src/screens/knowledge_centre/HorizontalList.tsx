import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { i18Key, useTranslation } from '../../i18n';
import type { KCTabCategory } from '../../state/blacklist/knowledgeCentre';
import { Matrics, typography } from '../../theme';
import { Text } from '../../theme/controls/Text';
import { Touchable } from '../../theme/controls/Touchable';
import { useLook } from '../../theme/useLook';
import { AnimatedIndexIndicator } from './AnimatedIndexIndicator';
import { CARD_WIDTH, HorizontalListItem } from './cards/HorizontalListItem';

/** So many items of a category the overview shows. */
const MOST = 8;

/** A category's first items, side by side, and the way to all of them. */
export const HorizontalList = memo(function HorizontalList({ category }: { category: KCTabCategory }) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const items = (category.list ?? []).slice(0, MOST);
  const position = useSharedValue(0);
  // The last card comes to rest at the right edge: its dot is reached there.
  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    position.value = ((items.length - 1) * contentOffset.x) / Math.max(contentSize.width - layoutMeasurement.width, 1);
  });

  return (
    <View style={styles.section}>
      <Text role="heading" style={[styles.title, { color: theme.investmentTitle }]}>
        {category.Name}
      </Text>
      <Animated.FlatList
        horizontal
        data={items}
        keyExtractor={({ content }) => String(content.ID)}
        renderItem={({ item }) => (
          <View style={styles.cell}>
            <HorizontalListItem item={item} contentType={category.type} />
          </View>
        )}
        getItemLayout={(_, index) => ({ index, length: STEP, offset: index * STEP })}
        initialNumToRender={2}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        pagingEnabled
        snapToInterval={STEP}
        decelerationRate="fast"
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.cards}
      />
      <View style={styles.foot}>
        <AnimatedIndexIndicator totalItems={items.length} position={position} />
        <Touchable label={`${t(i18Key.VIEW_ALL)}, ${category.Name}`} onPress={() => navigation.navigate(category.path)}>
          <Text style={[styles.all, { color: accent }]}>{t(i18Key.VIEW_ALL)}</Text>
        </Touchable>
      </View>
    </View>
  );
});

const GAP = Matrics.s(15);
const STEP = CARD_WIDTH + GAP;
const { GoogleSans } = typography.fontFamily;
const styles = StyleSheet.create({
  section: { paddingTop: Matrics.ms(16) },
  title: {
    marginHorizontal: GAP,
    textDecorationLine: 'underline',
    textTransform: 'capitalize',
    fontFamily: GoogleSans.SemiBold,
    fontSize: typography.fontSizes.fs16,
  },
  cards: { paddingRight: Matrics.s(50) },
  cell: { width: STEP, paddingLeft: GAP, paddingVertical: Matrics.ms(12) },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: GAP },
  all: { paddingVertical: Matrics.ms(6), fontFamily: GoogleSans.SemiBold, fontSize: typography.fontSizes.fs12 },
});
