/** What Node brings itself, kept before React Native's own takes its place: requests go out for real. */
const { fetch, Headers, Request, Response, FormData, Blob, AbortController, AbortSignal } = globalThis;

Object.assign(globalThis, { node: { fetch, Headers, Request, Response, FormData, Blob, AbortController, AbortSignal } });

export {};
