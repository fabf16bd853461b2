/** Phones lay out a page that isn't made for them 980 wide, and then shrink it to the screen. */
export const TEXT_HEIGHT = 32;
