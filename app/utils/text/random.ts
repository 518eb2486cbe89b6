/** Without letters and digits that are easily taken for one another. */
const CHARACTERS = 'ABCDEFGHJKMNPQRSTWXYZabcdefhijkmnprstwxyz2345678'

export const randomString = (length?: number) =>
  Array.from({ length: length || 32 }, () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)]).join('')
