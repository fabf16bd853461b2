import type { ImageSourcePropType } from 'react-native';

/** Has a picture ready for when there is no connection. On phones all of them come with the app. */
export const loadPicture = (_picture: ImageSourcePropType) => {};
