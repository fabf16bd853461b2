/** What stands in the place of amounts: nothing but their room while they are awaited, a dash when they could not be had. */
export const placeholderOf = (amounts: object | null | undefined) => (amounts ? undefined : amounts === null ? '–' : '\u00a0');
