/** Whether a new page slides in. Who prefers stillness sees it at once. */
export const slides = () => !matchMedia('(prefers-reduced-motion: reduce)').matches;
