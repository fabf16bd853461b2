export type BlogBodyProps = {
  /** As the editors wrote it. */
  html: string;
  /** It can be read, though its pictures may still be on their way. */
  onLoad: () => void;
  /** A link leads to a place in the text, so far below its beginning. */
  onJump: (distance: number) => void;
};
