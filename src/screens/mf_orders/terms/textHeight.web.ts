export const TEXT_HEIGHT = 14;
