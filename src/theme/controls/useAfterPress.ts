/** Does what moves the page at once: a press on a phone counts wherever its button has gone to. */
export const useAfterPress = () => (work: () => void) => work();
