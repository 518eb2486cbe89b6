/** A figure of the back-end, also as text; the fallback when it is no finite number. */
export const figure = (value: unknown, fallback = 0) => (Number.isFinite(Number(value)) ? Number(value) : fallback)
