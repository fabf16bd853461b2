/** The client doesn't let the app do what he asked for. The message tells him what to do. */
export class NotAllowed extends Error {}
