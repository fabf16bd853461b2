import { useEffect, useState, type ReactNode } from 'react';
import { CONST } from '../constants';
import { Popup } from '../Popup';

export type BottomSheetProps = {
  isVisible: boolean;
  /** The client has closed the sheet, in whatever way. */
  onClose: () => void;
  /** Stands at the top, beside a close button. */
  title?: string;
  /** What the sheet is, read aloud when it opens; else the title. */
  label?: string;
  /** The heights it can be drawn to ("62%" or points), the first one first; without them it is as high as its content. */
  snapPoints?: (string | number)[];
  /** Else the site's colour at its palest, or the palette's block colour in the dark look. */
  backgroundColor?: string;
  /** Of a fine line around the sheet, for one that has the colour of the page below it. */
  outlineColor?: string;
  /** The system's back, for content that has steps of its own: true when it took a step back. */
  onBack?: () => boolean;
  /** It stands free of the screen's edges. */
  isDetached?: boolean;
  /** A press beside it and a drag leave it open. */
  isFirm?: boolean;
  /** The content scrolls by itself, with the lists of `@gorhom/bottom-sheet`. */
  ownScroll?: boolean;
  children: ReactNode;
};

type Frame = typeof import('./SheetFrame').SheetFrame;
let SheetFrame: Frame | undefined;

/** The frame stands on packages that are too heavy for the app's first script. Call this while the client is reading. */
export const preloadSheets = async () => void (SheetFrame ??= (await import('./SheetFrame')).SheetFrame);

/** A sheet that slides up from the lower edge. A press beside it, a drag down, Escape and the system's back close it. */
export function BottomSheet({ isVisible, onClose, ...rest }: BottomSheetProps) {
  const [present, setPresent] = useState(false); // also while it slides out
  const [, setLoaded] = useState(SheetFrame !== undefined);
  if (isVisible && !present) setPresent(true);

  useEffect(() => {
    if (!present || SheetFrame) return;
    preloadSheets().then(
      () => setLoaded(true),
      () => {
        Popup.error(CONST.INTERNET_CONNECTION_ERROR);
        setPresent(false);
        onClose();
      },
    );
  }, [present]);

  if (!present || !SheetFrame) return null;
  return <SheetFrame {...rest} isVisible={isVisible} onClose={onClose} onGone={() => setPresent(false)} />;
}
