/** Whether a new page slides in. Phones decide that themselves. */
export const slides = () => true;
