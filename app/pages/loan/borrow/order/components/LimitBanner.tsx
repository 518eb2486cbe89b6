/*
 * Fetches the last change of the credit limit from the native host and shows a banner if the limit
 * went up. The fetched record is passed in as a prop, so the banner itself loads nothing.
 */
import RNBridge from 'app/bridge'
import { getConfigByKey } from 'app/bridge/commands'
import { formatLocalTime, wholeNaira } from 'app/utils'
import dayjs from 'dayjs'
import { Flex, IconFont, isIOS, px, Text, useTheme } from 'design-kit'
import { useLoanAccent } from '../../../components/LoanButton'

/** The host's record of the last change of the limit, in minor units. */
export interface QuotaChange {
  curValue?: number
  beforeValue?: number
  /** Of a temporary limit. */
  remainingDays?: number
  /**
   * Not used by the banner. The business term grid reads it to find the product to mark as new.
   */
  loanProduct?: string
}

/**
 * A null entry becomes undefined, to fit the optional change prop. A failed bridge call isn't
 * caught here and reaches the caller.
 */
export async function queryQuotaChangeData() {
  const command = isIOS() ? getConfigByKey('quotaChange') : { group: 'loan', id: 'quotachangedata' }
  return (await RNBridge.nativeBridge<QuotaChange | null>(command)).entry ?? undefined
}

/**
 * Counts from the moment of rendering, so remainingDays has to be up to date when it arrives.
 */
const inDays = (days: number) => formatLocalTime(dayjs().add(days, 'day').valueOf(), 'MMMM DD, YYYY')

/** Announces a raised limit, permanent or temporary. */
export function LimitBanner({ change, isBusiness }: { change?: QuotaChange; isBusiness: boolean }) {
  const { colors } = useTheme()
  // Both hooks must stay above the early return, because React needs them to run in the same order
  // on each render.
  const accent = useLoanAccent(isBusiness)
  const { curValue = 0, beforeValue = 0, remainingDays = 0 } = change ?? {}
  // The last change may also have lowered the limit.
  if (!(curValue > 0 && curValue > beforeValue)) return null
  // The difference is taken in minor units: a rise from 500000 to 800000 hands 300000 to
  // wholeNaira.
  const increase = wholeNaira(curValue - beforeValue)
  // Missing or 0 days mean a permanent rise, which gets the icon instead of an end date.
  const isTemporary = remainingDays > 0
  return (
    <Flex
      gap="spacingX2"
      marginBottom="spacingX6"
      padding="spacingX4"
      borderRadius="borderRadiusX4"
      style={{ backgroundColor: colors.colorPrimarySecondary }}
    >
      <Text variant="fontT2" flexShrink={1} style={{ color: accent }}>
        {isTemporary
          ? `Includes temporary limit ${increase}, Valid until: ${inDays(remainingDays)}`
          : `Increased limit ${increase}`}
      </Text>
      {!isTemporary && <IconFont name="Grow" size={px(16)} color={accent} />}
    </Flex>
  )
}
