import { i18Key, useTranslation } from '../../i18n';
import { IMAGES } from '../images';
import { Matrics } from '../metrics';
import { IconButton, type IconButtonProps } from './IconButton';

type BackButtonProps = Pick<IconButtonProps, 'onPress' | 'tint' | 'style'> & { width?: number; height?: number };

const ROOM = 48;

/** The arrow to the page before, with room for a thumb. The margins take the room back: the arrow stays where it is. */
export function BackButton({ width = Matrics.ms(18), height = width, style, ...rest }: BackButtonProps) {
  const { t } = useTranslation();
  return (
    <IconButton
      {...rest}
      label={t(i18Key.BACK)}
      source={IMAGES.BACK}
      buttonStyle={{ width: ROOM, height: ROOM, marginVertical: (height - ROOM) / 2, marginHorizontal: (width - ROOM) / 2 }}
      style={[{ width, height }, style]}
    />
  );
}
