export type BlogBodyProps = {
  /** As the editors wrote it. */
  html: string;
  /** It can be read. */
  onLoad: () => void;
};
