import type { ImageSourcePropType } from 'react-native';

/** Has a picture ready for when there is no connection. */
export function loadPicture(picture: ImageSourcePropType) {
  new Image().src = (picture as { uri: string }).uri;
}
