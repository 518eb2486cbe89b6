// UNCONFIRMED(operations): this address, and the pictures that `staticFile(…)` names.
const STATIC_HOST = 'https://static.kovalo.example'

/** The address of a picture, animation or document on the static-file host: `staticFile('loan/frozen.png')`. */
export const staticFile = (path: string) => `${STATIC_HOST}/${path}`
