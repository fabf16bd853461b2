/** Lets the screens follow what was dispatched just before. */
export const nextTurn = () => new Promise<void>(resolve => setTimeout(resolve));
