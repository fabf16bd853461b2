/** While `isActive`, the Escape key does this. A phone has none. */
export const useEscape = (_press: () => void, _isActive: boolean) => {};
