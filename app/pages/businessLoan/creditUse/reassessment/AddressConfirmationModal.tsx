import { Box, Flex, Text } from 'design-kit'
import { useAddressComparisonFailedTracking } from '../../shared/businessInfo/AddressBusinessErrorModal'
import { trackingRecord, trackStandardButtonClick, trackStandardPageShow } from '../../shared/tracking'

const PAGE = 'AddressCompariSuccessPage'
const SHOW = trackingRecord('BusinessLoanCreditIncreaseLimitAddressCompariSuccessShow', PAGE)
const CLICK = trackingRecord('BusinessLoanCreditIncreaseLimitAddressComparisonSuccessClick', PAGE)

export function useAddressComparisonTracking() {
  return {
    ...useAddressComparisonFailedTracking(),
    trackAddressCompariSuccessShow: () => trackStandardPageShow(SHOW),
    trackAddressComparisonSuccessClick: (button: 'Confirm' | 'Modify' | 'Quit') =>
      trackStandardButtonClick(CLICK, button),
  }
}

const ROWS = [
  ['State', 'stateName'],
  ['Local Government Area', 'areaName'],
  ['Area', 'lgaName'],
  ['Address Details', 'addressDetail'],
] as const

export type SavedAddress = Partial<Record<(typeof ROWS)[number][1], string>>

interface Props {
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
      <Flex key={field} alignItems="flex-start" gap="spacingX6">
        <Text variant="fontT3" color="colorTextNormal">
          {label}
        </Text>
        <Text variant="fontT3" color="colorTextMain" textAlign="right" numberOfLines={2} style={{ flex: 1 }}>
          {data?.[field] || '-'}
        </Text>
      </Flex>
    ))}
  </Box>
)
