/** The back end writes a reason between two codes: "FD-The least deposit is 5,000 rupees-102". Any other text is told as it is. */
export const withoutCodes = (message: unknown) =>
  typeof message === 'string' ? message.replace(/^(?:\w+-(.*)-\d+|[A-Z\d]+-(.+))$/, '$1$2') : undefined;
