/** The host of pictures, animations and documents that are loaded by address. */
export const STATIC_FILE_HOST = 'https://static.kovalo.example'

export const staticFile = (path: string) => `${STATIC_FILE_HOST}/${path}`
