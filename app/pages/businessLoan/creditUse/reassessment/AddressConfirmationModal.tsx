/*
 * Draws the rows of a saved business address for a confirmation dialog and supplies the tracking
 * calls that go with it. One table of rows drives both the display and the type of the address,
 * and the dialog's owner reports the buttons through the tracking hook.
 */
import { LabelRow } from 'app/components'
import { Box } from 'design-kit'
import { useAddressComparisonFailedTracking } from '../../shared/businessInfo/AddressBusinessErrorModal'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'

const PAGE = 'AddressCompariSuccessPage'
const SHOW = trackingRecord('BusinessLoanCreditIncreaseLimitAddressCompariSuccessShow', PAGE)
const CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitAddressComparisonSuccessClick', PAGE)

export function useAddressComparisonTracking() {
  return {
    ...useAddressComparisonFailedTracking(),
    // Added to the calls for a failed comparison, so one hook serves both outcomes.
    trackAddressCompariSuccessShow: () => trackStandardPageShow(SHOW),
    trackAddressComparisonSuccessClick: (button: 'Confirm' | 'Modify' | 'Quit') =>
      trackStandardButtonClick(CLICK, button),
  }
}

/**
 * The order here is the order on screen. A new row also adds its field to SavedAddress.
 */
const ROWS = [
  ['State', 'stateName'],
  ['Local Government Area', 'areaName'],
  ['Area', 'lgaName'],
  ['Address Details', 'addressDetail'],
] as const

export type SavedAddress = Partial<Record<(typeof ROWS)[number][1], string>>

interface Props {
  /**
   * May be absent altogether; a part that is absent or empty is drawn as '-', so the four rows
   * always appear.
   */
  data?: SavedAddress
  /** These change nothing: the dialog around the rows has the buttons. */
  comparisonResult?: string
  visible?: boolean
  onModify?: () => void
  onConfirm?: () => void
}

/** The content of the dialog. */
export const AddressConfirmationModal = ({ data }: Props) => (
  <Box gap="spacingX8" paddingTop="spacingX8" paddingBottom="spacingX3">
    {ROWS.map(([label, field]) => (
      <LabelRow
        key={field}
        label={label}
        value={data?.[field] || '-'}
        valueLines={2}
        alignItems="flex-start"
        gap="spacingX4"
      />
    ))}
  </Box>
)
