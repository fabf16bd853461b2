import { StyleSheet, View } from 'react-native';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, Matrics, typography } from '../../../theme';
import { BottomSheet } from '../../../theme/controls/BottomSheet';
import { Button } from '../../../theme/controls/Button';
import { RadioButton } from '../../../theme/controls/RadioButton';
import { useLook } from '../../../theme/useLook';

/** The content service's words, and ours. */
const SORTS = { date: 'Latest', likes: 'Most Liked', comments: 'Most Commented', views: 'Most Viewed' };

type SortSheetProps = { isVisible: boolean; sortBy: string; onChoose: (sortBy: string) => void; onClose: () => void };

/** In which order a list stands. It is loaded anew when the sheet has closed. */
export function SortSheet({ isVisible, sortBy, onChoose, onClose }: SortSheetProps) {
  const { theme, accent } = useLook();
  const { t } = useTranslation();
  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={onClose}
      label={t(i18Key.SORT_BY_FILTER)}
      snapPoints={['50%']}
      backgroundColor={theme.backgroundCard}>
      <View role="radiogroup" style={styles.choices}>
        {Object.entries(SORTS).map(([name, title]) => (
          <RadioButton
            key={name}
            ButtonText={title}
            isSelected={name === sortBy}
            onPress={() => onChoose(name)}
            radioButtonContainerStyle={[styles.choice, { borderColor: name === sortBy ? accent : COLORS.FAINT_GRAY }]}
            btnTextStyle={styles.text}
          />
        ))}
      </View>
      <Button label={t(i18Key.DONE)} onPress={onClose} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  choices: { gap: Matrics.ms(10), padding: Matrics.ms(18) },
  choice: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    justifyContent: 'flex-start',
    padding: Matrics.ms(11),
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: Matrics.ms(10),
  },
  text: { flex: 1, fontSize: typography.fontSizes.fs13 },
});
