export const isValidHexColor = (text: string | null | undefined): text is string =>
  /^#([\da-f]{3}|[\da-f]{6})$/i.test(text ?? '')

/** A "#" colour with an opacity from 0 to 1. */
export function hexToRgba(color: string, opacity: number): string {
  if (!isValidHexColor(color)) return color
  const digits = color.length === 4 ? color.replace(/[\da-f]/gi, '$&$&') : color
  const [red, green, blue] = [1, 3, 5].map(start => Number.parseInt(digits.slice(start, start + 2), 16))
  return `rgba(${red}, ${green}, ${blue}, ${opacity})`
}

/** The server's value for the current theme. If it is missing, the other theme's, or else an empty text. */
export const pickByTheme = (isDark: boolean, light?: string | null, dark?: string | null) =>
  (isDark ? dark || light : light || dark) || ''
