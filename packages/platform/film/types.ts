export type FilmProps = {
  /** A vector film as its maker exports it, in the Lottie format. */
  film: object;
  /** From its first frame each time this turns true. */
  isPlaying: boolean;
  /** Its last frame has been shown. */
  onEnd?: () => void;
  /** What the document holds can't be drawn. */
  onUnreadable?: () => void;
};
