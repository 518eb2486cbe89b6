/** A number of the back-end, which may be a text; the fallback unless it is finite. */
export const figure = (value: unknown, fallback = 0) => (Number.isFinite(Number(value)) ? Number(value) : fallback)
