import { COLORS } from './colors';
import { Text } from './controls/Text';
import { Touchable } from './controls/Touchable';
import { Matrics } from './metrics';
import { typography } from './typography';

type StackScreen = { setOptions: (options: object) => void; pop: () => void };

/** Gives the calling screen a native header with its title and a way back. */
export const setHeader = (navigation: StackScreen, title: string) =>
  navigation.setOptions({
    title,
    headerStyle: {
      height: 70,
      backgroundColor: COLORS.WHITE,
      shadowColor: COLORS.GRAY,
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.3,
      shadowRadius: 2,
      elevation: 5,
      borderBottomWidth: 0,
    },
    headerTitleStyle: {
      color: COLORS.MATEBLACK,
      fontSize: 18,
      fontFamily: typography.fontFamily.GoogleSans.Medium,
      textAlign: 'center',
      width: Matrics.screenWidth - 75,
    },
    headerLeft: () => (
      <Touchable activeOpacity={1} onPress={() => navigation.pop()}>
        <Text>Back</Text>
      </Touchable>
    ),
  });
