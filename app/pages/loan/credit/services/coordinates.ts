/** Decimal degrees, as texts. */
export interface Coordinates {
  latitude: string
  longitude: string
}

function normalizeCoordinate(value: unknown) {
  const degrees = typeof value === 'string' && value.trim() ? Number(value) : value
  return Number.isFinite(degrees) ? String(degrees) : undefined
}

/** Undefined unless both are numbers, or texts of numbers. */
export function normalizePair(latitude: unknown, longitude: unknown): Coordinates | undefined {
  const pair = { latitude: normalizeCoordinate(latitude), longitude: normalizeCoordinate(longitude) }
  return pair.latitude && pair.longitude ? (pair as Coordinates) : undefined
}
