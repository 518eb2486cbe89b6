import { amountFormat, removeThousandNumberFilter } from 'app/utils'
import type { ProtectionSettings } from '../model'

/** In ascending order. `proposed` and the bounds are used if the server has none; minor units. */
const LIMITS = [
  { name: 'singleLimit', label: 'Single', rule: 'singleNumberLimit', proposed: 50_000 },
  { name: 'dailyLimit', label: 'Daily', rule: 'dailyNumberLimit', proposed: 50_000 },
  { name: 'monthlyLimit', label: 'Monthly', rule: 'monthlyNumberLimit', proposed: 1_000_000 },
] as const
const BOUNDS = { min: 50_000, max: 100_000 }

/** The member's entries: whole naira, with commas. */
export type LimitEdits = Partial<Record<(typeof LIMITS)[number]['name'], string>>
export type Limit = ReturnType<typeof readLimits>[number]

const wholeNaira = (minor: string) => (minor.length > 2 ? minor.slice(0, -2) : minor)

/** The three fields, with the member's edits merged over the loaded values. Loaded values count as valid. */
export const readLimits = (settings: ProtectionSettings | undefined, edits: LimitEdits) =>
  LIMITS.map(({ name, label, rule, proposed }) => {
    const { defaultValue = proposed, min, max, minMsg = '', maxMsg = '' } = settings?.[rule] ?? {}
    const saved = settings?.bulkProtectionSettings
    const loaded = wholeNaira(String((saved?.status === '1' && saved[name]) || defaultValue))
    const naira = removeThousandNumberFilter(edits[name] ?? loaded)
    const minor = Number(naira) * 100
    const broken = minor > (max ?? BOUNDS.max) ? maxMsg : minor < (min ?? BOUNDS.min) ? minMsg : undefined
    const isEdited = name in edits
    return {
      name,
      label,
      /** Digits. */
      naira,
      range: `${amountFormat(min, 0)} - ${amountFormat(max, 0)}`,
      /** May be empty even if the field is not valid. */
      message: isEdited ? broken : undefined,
      isValid: !isEdited || (naira !== '' && broken === undefined),
      isChanged: naira === '' || Number(naira) !== Number(loaded),
    }
  })

/** The error if the limits are not in the right order. */
export function orderFaultOf(limits: Limit[]) {
  const [single = 0, daily = 0, monthly = 0] = limits.map(({ naira }) => Number(naira))
  if (single > daily) return 'single limit cannot exceed the daily limit'
  if (single > monthly) return 'single limit cannot exceed the monthly limit'
  if (daily > monthly) return 'daily limit cannot exceed the monthly limit'
  return undefined
}

/** The format for the server: minor units as text. */
export const limitsToSend = (limits: Limit[]): LimitEdits =>
  Object.fromEntries(limits.map(({ name, naira }) => [name, `${naira}00`]))
